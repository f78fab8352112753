import { ConstData } from "../ConstData";

/** The configuration document: a few characters to skip, then Base64 of JSON. */
export function readDocument(text: string): unknown {
    const bytes = Uint8Array.from(atob(text.slice(ConstData.LOG_NUM)), sign => sign.charCodeAt(0));
    return JSON.parse(new TextDecoder().decode(bytes));
}
