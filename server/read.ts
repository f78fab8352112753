import { refuse } from "./refuse";
import { TEXTS } from "./texts";

/** Unchecked content of a request that should be a `T`. The functions below validate it or refuse the request. */
export interface Said<T> {
    readonly said?: T;
}
/** A record whose values are unchecked. */
export type Fields<T> = { readonly [name in keyof T]?: unknown };

export function asRecord<T>(value: Said<T> | null | undefined): Fields<T> {
    if (typeof value !== "object" || value === null || Array.isArray(value)) refuse(TEXTS.request);
    return value as Fields<T>;
}

/** A whole number of 0 or more, also as its decimal text. */
export function asWhole(value: unknown): number {
    const number = typeof value === "string" && /^\d{1,15}$/.test(value) ? Number(value) : value;
    if (!Number.isSafeInteger(number) || (number as number) < 0) refuse(TEXTS.request);
    return number as number;
}

export function asText(value: unknown, longest = 200): string {
    if (typeof value !== "string" || value.length > longest) refuse(TEXTS.request);
    return value as string;
}

/** Escapes text for other players: angle brackets would start a style tag, and bidi controls would reverse the text around it. */
export const plainText = (text: string): string =>
    text
        .replaceAll("<", "＜")
        .replaceAll(">", "＞")
        .replace(/\p{Bidi_Control}/gu, "");

const DEEPEST = 30;
const [OPEN_LIST, OPEN_RECORD, CLOSE_LIST, CLOSE_RECORD, QUOTE, BACKSLASH] = [...'[{]}"\\'].map(sign => sign.charCodeAt(0));

/** Parses untrusted JSON. Limits the depth, as parsing deeply nested brackets would block the server for seconds. */
export function parseJson(text: string): unknown {
    let depth = 0;
    for (let i = 0; i < text.length; i++) {
        const sign = text.charCodeAt(i);
        if (sign === QUOTE) {
            do i = text.indexOf('"', i + 1);
            while (i > 0 && isEscaped(text, i));
            if (i < 0) break;
        } else if (sign === OPEN_LIST || sign === OPEN_RECORD) {
            if (++depth > DEEPEST) refuse(TEXTS.request);
        } else if (sign === CLOSE_LIST || sign === CLOSE_RECORD) depth--;
    }
    try {
        return JSON.parse(text);
    } catch {
        return refuse(TEXTS.request);
    }
}

function isEscaped(text: string, quote: number): boolean {
    let slashes = 0;
    while (text.charCodeAt(quote - 1 - slashes) === BACKSLASH) slashes++;
    return slashes % 2 === 1;
}
