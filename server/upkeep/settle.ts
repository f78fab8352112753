import { num } from "../../src/config/cells";
import { isClosed, REWARDED } from "../boards/boards";
import { isBot } from "../bots/BotLord";
import { dayText } from "../days";
import { sendMail } from "../saves/mail";
import { MAILS } from "../texts";
import type { World } from "../World";

/** Ranks per transaction. */
const STEP = 500;

interface Season {
    sid: number;
    season: string;
}

/** The servers and seasons in which a board has entries, each found by the index without reading all entries. */
export function* seasonsOf({ store }: World, index: number): Generator<Season> {
    const next = (condition: string, ...values: (string | number)[]) =>
        store.get<Season>(`SELECT sid, season FROM board WHERE idx = ? AND ${condition} ORDER BY sid, season LIMIT 1`, index, ...values);
    let at = next("sid >= 0");
    while (at) {
        yield at;
        at = next("sid = ? AND season > ?", at.sid, at.season) ?? next("sid > ?", at.sid);
    }
}

/** Sends the rewards of all final rankings, also of days that ended while the server was off. */
export async function settleSeasons(world: World, now: number): Promise<void> {
    const today = dayText(now);
    for (const [board, { type }] of Object.entries(REWARDED)) {
        const index = Number(board);
        for (const one of seasonsOf(world, index))
            if (one.season < today || (one.season === today && isClosed(index, now))) await settle(world, index, type, one, now);
    }
}

/** Sends the rewards by rank, in steps, and continues after a restart; the ranking does not change any more. */
async function settle({ store, rules }: World, index: number, type: number, { sid, season }: Season, now: number): Promise<void> {
    const rewards = rules.rows("server_rankreward").filter(row => num(row.type) === type);
    const last = Math.max(0, ...rewards.map(row => num(row.max)));
    const [title, text] = MAILS[index];
    const step = () => {
        const known = store.get<{ next: number | null }>(
            "SELECT next FROM settled WHERE idx = ? AND sid = ? AND season = ?",
            ...[index, sid, season],
        );
        if (known?.next === null) return false;
        const from = known?.next ?? 0;
        const places = store.all<{ uid: number }>(
            "SELECT uid FROM board WHERE idx = ? AND sid = ? AND season = ? ORDER BY score DESC, time LIMIT ? OFFSET ?",
            ...[index, sid, season, Math.min(STEP, last - from), from],
        );
        for (const [i, { uid }] of places.entries()) {
            const place = from + i + 1;
            const reward = rewards.find(row => num(row.min) <= place && place <= num(row.max));
            if (reward && !isBot(uid))
                sendMail({ store, now }, sid, uid, title, text.replace("###0", String(place)), String(reward.reward));
        }
        const next = places.length === STEP ? from + STEP : null;
        store.run("INSERT OR REPLACE INTO settled(idx, sid, season, next) VALUES(?, ?, ?, ?)", index, sid, season, next);
        return next !== null;
    };
    while (await store.write(step));
}
