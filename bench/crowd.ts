/*
 * Fills a game database with made-up accounts for measuring a server. One function adds a mass of
 * them by inserts whose rows SQLite generates itself, so nothing is sent row by row. The other
 * adds a few accounts one at a time, because each needs a token of its own: its hash is stored and
 * the token goes back to the caller. Their uids start at 200,000 and 10,001, so both can fill the
 * same store without a clash for up to 189,999 players.
 */
import { hashOf, newToken } from "../server/accounts/sessions";
import type { Store } from "../server/Store";

const FIRST = 200_000;
const SID = 1;
const DAY = 86_400_000;

/** Rows 0, 1, 2 ... as `i`. */
const rows = (count: number): string =>
    `WITH RECURSIVE n(i) AS (SELECT 0 UNION ALL SELECT i + 1 FROM n WHERE i < ${count - 1}) SELECT * FROM (SELECT i, ${FIRST} + i AS uid FROM n)`;

/** Fills an empty database with players and their data: leaderboard entries, friends, mail, old logins. */
export async function addCrowd(store: Store, players: number, now: number, day: string): Promise<void> {
    // All arguments become part of the SQL text, so `values` holds expressions over `i` and `uid`
    // that SQLite works out for each row.
    const fill = (table: string, columns: string, values: string, count = players) =>
        store.write(() => store.run(`INSERT INTO ${table}(${columns}) SELECT ${values} FROM (${rows(count)})`));
    await fill("account", "uid, channel, username, password, age, created, played", `uid, 0, 'crowd-' || i, '', 18, ${now - 9 * DAY}, 1`);
    await fill("role", "uid, sid, nickname, name_key, level, created, saves", `uid, ${SID}, '众' || i, '众' || i, 1 + i % 90, ${now}, 1`);
    await fill("save", "uid, sid, no, time, day, data", `uid, ${SID}, 1, ${now}, '${day}', '{"uid":' || uid || '}'`);
    // Board 3 has a season per month: the first seven characters of a day like 2020-01-01 are
    // 2020-01. Scores repeat after 5000 rows, so a big crowd has many ties, while the strength
    // differs in each row.
    for (const [board, season] of [
        [0, ""],
        [1, day],
        [3, day.slice(0, 7)],
        [8, day],
    ])
        await fill(
            "board",
            "idx, sid, season, uid, score, extra, shown, time, strength",
            `${board}, ${SID}, '${season}', uid, 100 + i % 5000, '["众",1,1,1]', '["众",1,1,1]', ${now}, 1000 + i`,
        );
    // Friends form a ring: with 200,000 players the last one, i = 199,999, gets the uids 200,000
    // to 200,002. The second insert adds the opposite direction. Below seven players the same pair
    // would come up twice.
    for (const step of [1, 2, 3]) {
        await fill("friend", "sid, a, b", `${SID}, uid, ${FIRST} + (i + ${step}) % ${players}`);
        await fill("friend", "sid, a, b", `${SID}, ${FIRST} + (i + ${step}) % ${players}, uid`);
    }
    for (const age of [1, 20])
        await fill("mail", "sid, uid, title, content, append, created", `${SID}, uid, '信', '……', '1001&1', ${now - age * DAY}`);
    // An age of -1 makes a login that is valid for another day, 20 one that ran out twenty days
    // ago. The age in front keeps the two hashes of a player apart.
    for (const age of [-1, 20])
        await fill("session", "hash, kind, uid, sid, name, expires", `${age} || ' ' || i, 'player', uid, ${SID}, '', ${now - age * DAY}`);
    await fill("daily", "uid, sid, day, what, n", `uid, ${SID}, '2020-01-01', 'sheep', 1`);
    await fill("stat", "uid, sid, type, value, time", `uid, ${SID}, 1, 101, ${now - 200 * DAY}`);
    // dates of past days, so that the clean-up finds old rows
    await store.write(() => store.run(`INSERT INTO day SELECT date(${now} / 1000, 'unixepoch', '-' || i || ' days') FROM (${rows(400)})`));
}

/** Logged-in players who can save. */
export function addPlayers(store: Store, players: number, now: number): Promise<{ uid: number; token: string }[]> {
    return store.write(() =>
        Array.from({ length: players }, (_, i) => {
            const one = { uid: 10_001 + i, token: newToken() };
            store.run("INSERT INTO account(uid, channel, username, created, played) VALUES(?, 0, ?, ?, 1)", one.uid, `player-${i}`, now);
            store.run(
                "INSERT INTO role(uid, sid, nickname, name_key, created) VALUES(?, ?, ?, ?, ?)",
                one.uid,
                SID,
                `茶客${i}`,
                `茶客${i}`,
                now,
            );
            store.run(
                "INSERT INTO session(hash, kind, uid, sid, name, expires) VALUES(?, 'player', ?, ?, '', ?)",
                ...[hashOf(one.token), one.uid, SID, now + DAY],
            );
            return one;
        }),
    );
}
