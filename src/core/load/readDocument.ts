import { ConstData } from "../ConstData";

/** The configuration document: a few characters to skip, then Base64 of JSON. */
export function readDocument(text: string): unknown {
    const signs = atob(text.slice(ConstData.LOG_NUM));
    const bytes = new Uint8Array(signs.length);
    for (let i = 0; i < signs.length; i++) bytes[i] = signs.charCodeAt(i);
    return JSON.parse(new TextDecoder().decode(bytes));
}
