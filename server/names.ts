/*
 * Checks names and texts against the name rule, the listed words, mutes and names already taken.
 * Each check returns when all is well and otherwise ends the request through refuse, so callers
 * need no result to test.
 */
import { nameFault } from "../src/model/lord/nameFault";
import type { Context, Routes } from "./Context";
import { asRecord, asText, asWhole } from "./read";
import { refuse } from "./refuse";
import { TEXTS } from "./texts";

/** Blanks and case do not hide a listed word. */
export function checkWords(ctx: Context, text: string): void {
    // "B a D" is compared as "bad"; the listed words are used as they stand.
    const bare = text.replace(/\s/g, "").toLowerCase();
    if (ctx.settings.words.some(word => bare.includes(word))) refuse(TEXTS.word);
}

/** The one rule for lords and guilds; gives the name trimmed. */
export function checkName(ctx: Context, value: unknown): string {
    const name = asText(value).trim();
    const fault = nameFault(name);
    if (fault) refuse(fault);
    checkWords(ctx, name);
    return name;
}

export function checkMute(ctx: Context): void {
    if (ctx.store.get("SELECT 1 FROM mute WHERE uid = ? AND until > ?", ctx.uid, ctx.now)) refuse(TEXTS.muted);
}

/** The name of a role that is not the caller's own. */
export function checkFree(ctx: Context, nickname: string): void {
    // Names are unique per server, and the caller's own role is let through, so renaming to the
    // present name succeeds.
    const owner = ctx.store.get<{ uid: number }>("SELECT uid FROM role WHERE sid = ? AND nickname = ?", ctx.sid, nickname);
    if (owner && owner.uid !== ctx.uid) refuse(TEXTS.nameTaken);
}

export const nameRoutes: Routes = {
    check_sensitive(ctx, content) {
        const { type, str } = asRecord(content);
        // Type 1 is held to the full name rule; other texts may have 1000 characters but need an
        // unmuted player.
        if (asWhole(type) === 1) checkName(ctx, str);
        else {
            checkMute(ctx);
            checkWords(ctx, asText(str, 1000));
        }
    },

    rename(ctx, content) {
        const nickname = checkName(ctx, content);
        checkFree(ctx, nickname);
        if (!ctx.store.run("UPDATE role SET nickname = ? WHERE uid = ? AND sid = ?", nickname, ctx.uid, ctx.sid)) refuse(TEXTS.role);
    },
};
