import { refuse } from "./refuse";
import { TEXTS } from "./texts";

/** What a request brings is anybody's writing: these turn it into values or refuse it. */
export function asRecord(value: unknown): Record<string, unknown> {
    if (typeof value !== "object" || value === null || Array.isArray(value)) refuse(TEXTS.request);
    return value as Record<string, unknown>;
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

/** Text that other players will see: brackets would start a style tag. */
export const plainText = (text: string): string => text.replaceAll("<", "＜").replaceAll(">", "＞");
