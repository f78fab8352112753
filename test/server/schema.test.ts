/*
 * Brings in-memory databases to an early step of the schema, fills them with rows of that time,
 * and upgrades them further. With a number, upgrade stops at that step; without one it goes to the
 * end. The rows must survive, and numbers and name keys must come out right.
 */
import Database from "libsql";
import { expect, test } from "vitest";
import { upgrade } from "../../server/schema";

test("an older database keeps its rows, and gives no number again that something remembers", () => {
    const db = new Database(":memory:");
    upgrade(db, 2);
    // The claims name guild 5 and mail 12, which have no rows here. They still count as used.
    db.exec(`INSERT INTO account(uid, channel, username) VALUES(10001, 0, 'liubei');
        INSERT INTO guild(id, sid, name, name_key) VALUES(4, 1, '江东', '江东');
        INSERT INTO mail(id, sid, uid, title) VALUES(7, 1, 10001, '包子'), (8, 1, 10001, '茶');
        INSERT INTO claim(uid, sid, kind, ref) VALUES(10001, 1, 'guild', '5'), (10001, 1, 'mail', '12')`);
    const shape = () => db.prepare("SELECT name FROM sqlite_master WHERE name NOT LIKE 'sqlite_%' ORDER BY name").all();
    const before = shape();
    upgrade(db, 3);
    expect(shape()).toEqual(before);
    db.exec("DELETE FROM mail WHERE id = 8");
    const next = (table: string) => (db.prepare(`INSERT INTO ${table}(sid) VALUES(1) RETURNING id`).get() as { id: number }).id;
    // The next number follows the highest one in rows or claims: guild 6 after claim 5, mail 13
    // after claim 12, and 1 for a table that was empty.
    expect([next("guild"), next("mail"), next("chat_wait")]).toEqual([6, 13, 1]);
    db.exec("DELETE FROM mail WHERE id = 13");
    // Number 13 was given out and deleted, and still does not come back.
    expect(next("mail")).toBe(14);
    expect(db.prepare("SELECT username FROM account").get()).toMatchObject({ username: "liubei" });
    db.close();
});

test("names of an older database are found by their keys, on each server, and those that look alike live on", () => {
    const db = new Database(":memory:");
    upgrade(db, 1);
    db.exec("INSERT INTO role(uid, sid, nickname) VALUES(1, 1, 'Liu Bei'), (1, 2, 'Liu Bei'), (2, 1, '关羽')");
    upgrade(db, 4);
    // with a Cyrillic letter, as the keys were then
    db.exec("INSERT INTO role(uid, sid, nickname, name_key) VALUES(3, 2, 'Liu Bеi', 'liubеi')");
    upgrade(db);
    const keys = db.prepare("SELECT name_key FROM role ORDER BY sid, uid").all() as { name_key: string }[];
    // Sorted by server, then by uid. On server 2 two players now share the key "liubei", so the
    // upgrade must accept equal keys there.
    expect(keys.map(row => row.name_key)).toEqual(["liubei", "关羽", "liubei", "liubei"]);
    db.close();
});
