// Questions to servers outside of the game. What they answer may be anything.

export type Answer = { readonly [key: string]: unknown };

/** The object that a server answers with, or nothing at all. */
export async function ask(address: string, form?: URLSearchParams): Promise<Answer | undefined> {
  try {
    const response = await fetch(address, { method: form ? 'POST' : 'GET', body: form, credentials: 'omit' });
    const answer: unknown = response.status === 200 && (await response.json());
    return typeof answer === 'object' && answer && !Array.isArray(answer) ? (answer as Answer) : undefined;
  } catch {
    return undefined;
  }
}

export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');
