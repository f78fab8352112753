import { readFileSync } from "node:fs";
import { nameFault } from "../../src/model/lord/nameFault";
import { renameEntries } from "../boards/boards";
import type { Context, Routes } from "../Context";
import { asRecord, asText, asWhole } from "../read";
import { refuse } from "../refuse";
import { TEXTS } from "../texts";

/** Both files have two lines of characters: those to be replaced, and below each what takes its place. */
function readPairs(file: string): Map<string, string> {
    const [from, to] = readFileSync(file, "utf8").split("\n");
    return new Map([...from].map((character, i) => [character, to[i]]));
}

/** Letters that names may contain, with the common character that each looks like. */
const lookalikes = readPairs("server/lookalikes.txt");
/** Traditional characters with their simplified forms. */
const simplified = readPairs("server/simplified.txt");

/** Equal for names that look alike: without spaces, accents, case, invisible characters and letters of other alphabets. */
export const nameKey = (name: string): string =>
    name
        .normalize("NFKD")
        .replace(/[\p{M}\p{C}\p{Z}\p{Default_Ignorable_Code_Point}\u2800]/gu, "")
        .replace(/[^\p{ASCII}\p{Script=Han}]/gu, character => lookalikes.get(character) ?? character)
        .toLowerCase();

/**
 * The form in which texts are searched for forbidden words: like `nameKey`, in simplified characters, and without signs between them. Marks
 * that end a clause stay, as the characters around them seldom belong together.
 */
export const wordKey = (text: string): string =>
    nameKey(text)
        .replace(/(?![,!?;:。、])[\p{P}\p{S}]/gu, "")
        .replace(/\p{Script=Han}/gu, character => simplified.get(character) ?? character);

/** Nobody is called like the staff, though everybody may speak of them. */
const STAFF = ["管理员", "客服", "官方", "系统公告", "运营", "游戏管理"];

export function checkWords(ctx: Context, text: string, more: string[] = []): void {
    const bare = wordKey(text);
    if ([...ctx.settings.words, ...more].some(word => bare.includes(word))) refuse(TEXTS.word);
}

/** Validates the name of a lord or a guild and returns it trimmed. */
export function checkName(ctx: Context, value: unknown): string {
    const name = asText(value).trim();
    const fault = nameFault(name);
    if (fault) refuse(fault);
    // a name has no clauses
    checkWords(ctx, name.replace(/\p{P}/gu, ""), STAFF);
    return name;
}

export function checkMute(ctx: Context): void {
    if (ctx.store.get("SELECT 1 FROM mute WHERE uid = ? AND until > ?", ctx.uid, ctx.now)) refuse(TEXTS.muted);
}

/** Refuses a name that another lord has, or one that looks the same. */
export function checkFree(ctx: Context, nickname: string): void {
    if (ctx.store.get("SELECT 1 FROM role WHERE sid = ? AND name_key = ? AND uid <> ?", ctx.sid, nameKey(nickname), ctx.uid))
        refuse(TEXTS.nameTaken);
}

export const nameRoutes = {
    check_sensitive(ctx, content) {
        const { type, str } = asRecord(content);
        if (asWhole(type) === 1) checkName(ctx, str);
        else {
            checkMute(ctx);
            checkWords(ctx, asText(str, 1000));
        }
    },

    rename(ctx, content) {
        checkMute(ctx);
        const nickname = checkName(ctx, content);
        checkFree(ctx, nickname);
        const key = nameKey(nickname);
        if (!ctx.store.run("UPDATE role SET nickname = ?, name_key = ? WHERE uid = ? AND sid = ?", nickname, key, ctx.uid, ctx.sid))
            refuse(TEXTS.role);
        renameEntries(ctx, nickname);
    },
} satisfies Partial<Routes>;
