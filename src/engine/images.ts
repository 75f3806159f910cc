// The loaded images by their manifest id. The page has them before the engine is there.

type Drawable = CanvasImageSource & { readonly width: number; readonly height: number };

export const images: { [id: string]: Drawable } = {};
