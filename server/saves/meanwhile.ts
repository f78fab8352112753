/*
 * Compares what an online player's page says it knows with his open mails, guild and guild level,
 * and returns only the differences, or undefined without any.
 */
import type { Known, Meanwhile } from "../../src/net/api/store";
import type { Context } from "../Context";
import { markSeen } from "../guilds/guilds";
import { asRecord, asWhole, type Said } from "../read";
import { mailList } from "./mail";

/** What has happened to an online player that his page does not know yet. */
export function meanwhileOf(ctx: Context, said: Said<Known>): Meanwhile | undefined {
    const known = asRecord(said);
    const news: Meanwhile = {};
    const mail = mailList(ctx, asWhole(known.mail));
    if (mail.length) news.mail = mail;
    const { guild, level } = markSeen(ctx) ?? { guild: 0, level: 0 };
    // The level is sent only within an unchanged guild, and only if the page named one.
    if (guild !== asWhole(known.union)) news.union = guild;
    else if (known.rank && level !== known.rank) news.rank = level;
    return Object.keys(news).length ? news : undefined;
}
