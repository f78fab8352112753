import { LORD_TOP_LEVEL } from "../../content/tables/curves";
import { num } from "../../src/config/cells";
import { endOf, isClosed, REWARDED } from "../boards/boards";
import { isBot } from "../bots/BotLord";
import { seedBoard } from "../bots/seedBoard";
import { dayText } from "../days";
import { trueLevel } from "../lords/grownLevel";
import { sendMail } from "../saves/mail";
import { MAILS } from "../texts";
import type { World } from "../World";

/** Ranks per transaction. */
const STEP = 500;

interface Place {
    uid: number;
    grown: number;
    level: number;
    created: number;
}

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

/**
 * Sends the rewards by rank, in steps, and continues after a restart; the ranking does not change any more. The bots play on until the
 * day's last fight, even if the server was off.
 */
async function settle(world: World, index: number, type: number, { sid, season }: Season, now: number): Promise<void> {
    const { store, rules } = world;
    const end = endOf(index, new Date(`${season}T00:00`).getTime());
    const rewards = rules.rows("server_rankreward").filter(row => num(row.type) === type);
    const last = Math.max(0, ...rewards.map(row => num(row.max)));
    const [title, text] = MAILS[index];
    let before: number[] | null = null;
    const step = () => {
        const known = store.get<{ next: number | null }>(
            "SELECT next FROM settled WHERE idx = ? AND sid = ? AND season = ?",
            ...[index, sid, season],
        );
        if (known?.next === null) return null;
        if (!known) seedBoard({ world, sid, now: end }, index);
        const from = known?.next ?? 0;
        const ahead = [...(before ?? countAhead(world, [index, sid, season, from]))];
        const places = store.all<Place>(
            `SELECT uid, grown, level, created FROM
                (SELECT uid, sid, grown, score, time FROM board WHERE idx = ? AND sid = ? AND season = ? ORDER BY score DESC, time LIMIT ? OFFSET ?)
                LEFT JOIN role USING(uid, sid) ORDER BY score DESC, time`,
            ...[index, sid, season, Math.min(STEP, last - from), from],
        );
        for (const { uid, grown, ...role } of places) {
            // as on the board that he saw: entries that don't count for his level are not ahead of him
            const place = 1 + ahead[trueLevel(role, end)];
            for (let level = 0; level <= Math.min(grown, LORD_TOP_LEVEL); level++) ahead[level]++;
            const reward = rewards.find(row => num(row.min) <= place && place <= num(row.max));
            if (reward && !isBot(uid))
                sendMail({ store, now }, sid, uid, title, text.replace("###0", String(place)), String(reward.reward));
        }
        const next = places.length === STEP ? from + STEP : null;
        store.run("INSERT OR REPLACE INTO settled(idx, sid, season, next) VALUES(?, ?, ?, ?)", index, sid, season, next);
        return next === null ? null : ahead;
    };
    do before = await store.write(step);
    while (before);
}

/** How many of the first `from` entries count for lords of each level. */
function countAhead({ store }: World, key: [index: number, sid: number, season: string, from: number]): number[] {
    const entries = store.all<{ grown: number; n: number }>(
        `SELECT grown, count(*) AS n FROM (SELECT grown FROM board WHERE idx = ? AND sid = ? AND season = ? ORDER BY score DESC, time LIMIT ?)
            GROUP BY grown`,
        ...key,
    );
    return Array.from({ length: LORD_TOP_LEVEL + 1 }, (_, level) =>
        entries.reduce((sum, { grown, n }) => (grown >= level ? sum + n : sum), 0),
    );
}
