/*
 * Mails the rewards of the daily boards and deletes rows that have run out. settleSeasons looks
 * for seasons in the board table that have no row in settled, mails their winners and then adds
 * that row, which keeps the next run from paying again. sweep drops board rows from more than 40
 * days ago, so a season has to be settled before then. Both compare days as text, so what dayText
 * returns must sort by date.
 */
import { num } from "../src/config/cells";
import { BOSS, DUEL, SOLO } from "./boards";
import { isBot } from "./bots/BotLord";
import { DAY, dayText, hourOf } from "./days";
import { sendMail } from "./mail";
import { MAILS } from "./texts";
import type { World } from "./World";

/** Daily boards whose rewards the client only shows: we send them by mail, once, at their hour. */
const REWARDED = [
    { index: DUEL, type: 100, hour: 21, mail: MAILS.duel },
    { index: BOSS, type: 200, hour: 21, mail: MAILS.boss },
    { index: SOLO, type: 300, hour: 20, mail: MAILS.solo },
];

/** Days that ended while the server was off are settled too. */
export function settleSeasons(world: World): void {
    const { store } = world;
    const now = world.now();
    const today = dayText(now);
    for (const { index, type, hour, mail } of REWARDED) {
        // Today's season is due from the board's hour on. At hour 20 the SOLO board takes today in
        // with <=, while DUEL and BOSS, due at 21, still stop before today with <.
        const due = store.all<{ sid: number; season: string }>(
            `SELECT DISTINCT sid, season FROM board WHERE idx = ? AND season ${hourOf(now) >= hour ? "<=" : "<"} ? AND NOT EXISTS
                (SELECT 1 FROM settled WHERE settled.idx = board.idx AND settled.sid = board.sid AND settled.season = board.season)`,
            ...[index, today],
        );
        const rewards = world.rules.rows("server_rankreward").filter(row => num(row.type) === type);
        // The last place with a reward limits the query below. Without reward rows it is 0: no
        // places are read, yet the season is recorded as settled.
        const last = Math.max(0, ...rewards.map(row => num(row.max)));
        for (const { sid, season } of due) {
            const places = store.all<{ uid: number }>(
                "SELECT uid FROM board WHERE idx = ? AND sid = ? AND season = ? ORDER BY score DESC, time LIMIT ?",
                ...[index, sid, season, last],
            );
            for (const [i, { uid }] of places.entries()) {
                // Entries count from 0, places from 1. A bot keeps its place without getting mail,
                // so the player right behind a bot in place 3 is rewarded as 4th.
                const reward = rewards.find(row => num(row.min) <= i + 1 && i + 1 <= num(row.max));
                if (reward && !isBot(uid))
                    sendMail({ store, now }, sid, uid, mail[0], mail[1].replace("###0", String(i + 1)), String(reward.reward));
            }
            store.run("INSERT INTO settled VALUES(?, ?, ?)", index, sid, season);
        }
    }
}

/** Forgets what nobody can ask for any more. */
export function sweep(world: World): void {
    const { store } = world;
    const now = world.now();
    const month = dayText(now - 40 * DAY);
    for (const table of ["ticket", "session"]) store.run(`DELETE FROM ${table} WHERE expires < ?`, now);
    for (const table of ["boss", "daily", "war"]) store.run(`DELETE FROM ${table} WHERE day < ?`, month);
    store.run("DELETE FROM board WHERE season <> '' AND season < ?", month);
    store.run("DELETE FROM guild_hold WHERE until < ?", now);
    store.run("DELETE FROM chat_wait WHERE time < ?", now - 7 * DAY);
}
