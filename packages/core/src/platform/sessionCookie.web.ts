// The browser keeps the session cookie from the page and sends it by itself.
export const readSessionCookie = (): string | undefined => '';

export const forgetSessionCookie = (): void => {};
