import { num } from "../../src/config/cells";
import { isClosed, REWARDED } from "../boards/boards";
import { isBot } from "../bots/BotLord";
import { dayText } from "../days";
import { sendMail } from "../saves/mail";
import { MAILS } from "../texts";
import type { World } from "../World";

/** Places that are paid at a time. */
const STEP = 500;

interface Season {
    sid: number;
    season: string;
}

/** The seasons that a board has entries of; each is found by the index, however many entries it has. */
export function* seasonsOf({ store }: World, index: number): Generator<Season> {
    const next = (condition: string, ...values: (string | number)[]) =>
        store.get<Season>(`SELECT sid, season FROM board WHERE idx = ? AND ${condition} ORDER BY sid, season LIMIT 1`, index, ...values);
    let at = next("sid >= 0");
    while (at) {
        yield at;
        at = next("sid = ? AND season > ?", at.sid, at.season) ?? next("sid > ?", at.sid);
    }
}

/** Days that ended while the server was off are settled too. */
export async function settleSeasons(world: World, now: number): Promise<void> {
    const today = dayText(now);
    for (const [board, { type }] of Object.entries(REWARDED)) {
        const index = Number(board);
        for (const one of seasonsOf(world, index))
            if (one.season < today || (one.season === today && isClosed(index, now))) await settle(world, index, type, one, now);
    }
}

/** Sends the rewards by place. Nothing moves on the board any more, so it can be done in steps, also by a server that starts again. */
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
