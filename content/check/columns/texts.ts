/*
 * Describes the key and value pairs of define and the numbered texts of lang, neither of which may
 * be blank.
 */
import { text, whole } from "../cells";
import type { AllColumns } from "../columns";

export const texts = {
    define: { key: text(), value: text() },
    lang: { id: whole(1), content: text() },
} satisfies Partial<AllColumns>;
