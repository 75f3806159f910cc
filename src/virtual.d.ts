/** Written by the art step of the build from the drawing sheets. */
declare module 'virtual:art' {
  const art: {
    pictures: import('./library/art').Pictures;
    veils: import('./library/art').Veils;
    poses: import('./library/art').Poses;
    masks: { readonly [id: string]: string };
  };
  export default art;
}
