import { Ink } from "../engine/inks";
import type { TextInput } from "../engine/TextInput";

/** The trimmed texts of the fields; null when any is empty. */
export function readFields<Fields extends TextInput[]>(...fields: Fields): { [field in keyof Fields]: string } | null {
    const texts = fields.map(({ text }) => text.trim());
    return texts.includes("") ? null : (texts as { [field in keyof Fields]: string });
}

export function emptyFields(...fields: TextInput[]): void {
    for (const field of fields) field.text = "";
}

/** Parses the leading digits. */
export const wholeOf = (text: string): number => Number.parseInt(text, 10);

/** Options of the messages that float over the screen. */
export const WORD = { good: Ink.good, bad: Ink.lack, size: 30 };
