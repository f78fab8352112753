/*
 * Plays players and staff against a started server and checks when something that may be granted
 * once is used up. A claim of mail, a code or a paid order can be repeated with the same answer
 * until a save settles it; from then on it is refused with code 101. The order of claim, login and
 * savestore within a test therefore matters. The last test checks which of several saves the
 * server keeps.
 */
import { afterAll, expect, test } from "vitest";
import { Player } from "./Player";
import { startServer, stopServers } from "./start";
import { withStaff } from "./withStaff";

afterAll(stopServers);

test("mail and codes are given once, yet a lost reply loses nothing", async () => {
    const { url, staff, clock } = await withStaff();
    const player = await new Player(url).create("postman1");
    const letter = { sid: 1, uid: player.uid, title: "包子", content: "趁热。", append: "1001&5|1008&1" };
    await staff.get("gm_add_person_mail", letter);
    const [mail] = (await player.enter()).mail;
    expect(mail).toEqual({ id: mail.id, title: "包子", content: "趁热。", append: "1001&5|1008&1", create_time: "2026-05-10 12:00:00" });

    // The second request stands for a player whose first reply got lost: it must bring the same
    // reward, not a refusal.
    expect(await player.get("mail_reward", mail.id)).toBe(mail.append);
    expect(await player.get("mail_reward", mail.id)).toBe(mail.append);
    // Spaces around a code and its case do not count: this one, ROAST and roast below are the same
    // code.
    expect(await player.get("exchange", " roast ")).toBe("1001&88");
    // the game ended before it could save: everything can be claimed again, however long ago it was
    clock.now += 35 * 86_400_000;
    await player.login("postman1");
    expect((await player.enter()).mail).toHaveLength(1);
    expect(await player.get("mail_reward", mail.id)).toBe(mail.append);
    expect(await player.get("exchange", "ROAST")).toBe("1001&88");
    // This save settles both claims at once, so the letter leaves the mailbox and both requests
    // are refused afterwards.
    await player.get("savestore", player.save());
    expect((await player.enter()).mail).toHaveLength(0);
    expect(await player.send("mail_reward", mail.id)).toMatchObject({ code: 101 });
    expect(await player.send("exchange", "roast")).toMatchObject({ code: 101 });

    // A settled code is refused to another player as well, so it is not given once per player.
    const other = await new Player(url, "曹操").create("postman2");
    expect(await other.send("mail_reward", mail.id)).toMatchObject({ code: 101 });
    expect(await other.send("exchange", "ROAST")).toMatchObject({ code: 101 });
});

test("codes cannot be guessed, also not with a right one between the guesses; who has one may try it as often as he likes", async () => {
    const { url } = await withStaff();
    const player = await new Player(url).create("guesser1");
    await player.get("exchange", "ROAST");
    await player.get("savestore", player.save());
    // Repeating a code that the player has used is not slowed down: all eight tries get the plain
    // answer that it was used.
    for (let i = 0; i < 8; i++) expect((await player.send("exchange", "ROAST")).content).toBe("这个兑换码用过了。");
    const answers: string[] = [];
    for (let i = 0; i < 8; i++) {
        // The known code between two guesses must not clear the count of wrong ones.
        await player.send("exchange", "ROAST");
        answers.push((await player.send("exchange", `WRONG${i}`)).content);
    }
    // Answers with 频繁 turn the player away for trying too often. Of the eight guesses five are
    // really answered and three are turned away.
    expect(answers.filter(answer => !answer.includes("频繁"))).toHaveLength(5);
});

test("staff mail reaches all it names or nobody, and never holds nothing", async () => {
    const { url, staff } = await withStaff();
    const player = await new Player(url).create("reader-1");
    const letter = { title: "公告", content: "。", append: "1001&5" };
    // An attachment is a list of id&count pairs joined by a bar. One bad pair spoils the whole
    // list, as in 1001&5|99&1, and 7000 is refused with a count of 2 though a count of 1 passes
    // below.
    for (const append of ["", "1001", "1001&x", "1001&-5", "1001&0", "1001&5|99&1", "1001&1.5", "7000&2"])
        expect(await staff.send("gm_add_system_mail", { ...letter, append }), append).toMatchObject({ code: 101 });
    // The first uid is valid in both lists, so the empty mailbox below shows that a refused mass
    // mail was not sent in part.
    expect(await staff.send("gm_add_mass_mail", { ...letter, sid: 1, uidList: [player.uid, 99999] })).toMatchObject({ code: 101 });
    expect(await staff.send("gm_add_mass_mail", { ...letter, sid: 1, uidList: [player.uid, null] })).toMatchObject({ code: 101 });
    expect((await player.enter()).mail).toHaveLength(0);
    await staff.get("gm_add_system_mail", { ...letter, append: "1001&5|7000&1" });
    expect((await player.enter()).mail).toHaveLength(1);
    // The two kinds of login are kept apart: a player cannot send staff mail, and staff cannot
    // store a save.
    expect(await player.send("gm_add_system_mail", letter)).toMatchObject({ code: 101 });
    expect(await staff.send("savestore", player.save())).toMatchObject({ code: 101 });
});

test("a paid order is granted until a save names it, and never again", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).create("buyer-01");
    const order = await player.get("quicksdk_create_order", 5);
    const reply = await player.get("indent_confirm", order);
    expect(reply).toEqual({ price: 6, reward: "1001&60", type: 4, id: 5 });
    // neither more experience nor another order's confirmation prove that this order was saved
    await player.saveNaming([["order", "D0"]], 9999);
    expect(await player.get("indent_get_process")).toEqual([{ order_id: order, shopid: 5, create_time: "2026-05-10 12:00:00" }]);
    // The confirmed order is not in max_pay yet, because no save has named it.
    expect((await player.enter()).store.max_pay).toBe(0);
    expect(await player.get("indent_confirm", order)).toEqual(reply);
    await player.saveNaming([["order", order]]);
    expect(await player.send("indent_confirm", order)).toMatchObject({ code: 101 });
    expect(await player.get("indent_get_process")).toEqual([]);

    // The card ends 30 days from now. Confirming its order a second time must give the same end,
    // not 60 days.
    const card = { type: 1, extra: clock.now + 30 * 86_400_000 };
    const first = await player.get("quicksdk_create_order", 1);
    expect(await player.get("indent_confirm", first)).toMatchObject(card);
    expect(await player.get("indent_confirm", first)).toMatchObject(card);
    const second = (await player.get("wxpay_create_order", 2)).id;
    await player.get("indent_confirm", second);
    await player.saveNaming([["order", first]]);
    // A save settles just the orders that it names, so the second card still waits.
    expect((await player.get("indent_get_process")).map((row: { shopid: number }) => row.shopid)).toEqual([2]);
    // The waiting card already shows as sub_forever, but its price is missing from max_pay: 36 is
    // 6 for the first order and 30 for the first card.
    expect((await player.enter()).store).toMatchObject({ max_pay: 36, sub_month: card.extra, sub_forever: 1, sub_grow: 0 });
    // Here the waiting order counts too: 36 settled and 98 for the second card make 134.
    expect(await player.get("indent_timepay", { start: clock.now, end: clock.now })).toBe(134);
    const thief = await new Player(url, "贼").create("buyer-02");
    expect(await thief.send("indent_confirm", second)).toMatchObject({ code: 101 });
    expect(await thief.send("quicksdk_create_order", 77)).toMatchObject({ code: 101 });
});

test("what is bought for ever is paid once, also while its order waits to be delivered", async () => {
    const { url } = await startServer();
    const [FOREVER_CARD, TOP_UP] = [2, 5];
    const player = await new Player(url).create("buyer-03");
    const order = await player.get("alipay_create_order", FOREVER_CARD);
    // not paid yet
    const second = await player.get("quicksdk_create_order", FOREVER_CARD);
    const id = await player.get("alipay_confirm_order", order);
    // Both orders could be created while neither was paid. Once the first is paid, the second can
    // no longer be confirmed, or the card would be paid twice.
    expect(await player.send("indent_confirm", second)).toMatchObject({ code: 101 });
    // The card is paid but not delivered, so the refusal of a new order tells the player to look
    // up his orders.
    expect(await player.send("wxpay_create_order", FOREVER_CARD)).toMatchObject({ code: 101, content: expect.stringContaining("查订单") });
    await player.get("indent_confirm", id);
    await player.saveNaming([["order", id]]);
    expect(await player.send("alipay_create_order", FOREVER_CARD)).toMatchObject({ code: 101 });
    // The rule holds for the lasting card alone; a top-up can be bought again and again.
    for (let i = 0; i < 2; i++) await player.get("indent_confirm", await player.get("quicksdk_create_order", TOP_UP));
});

test("a save that comes late never replaces a newer one", async () => {
    const { url } = await startServer();
    const player = await new Player(url).create("hurried1");
    // Each pair is the number of a save and the level in it. Number 2 comes after 3 and number 3
    // comes twice; both are answered with code 0 but dropped, so level 33 stays.
    for (const [no, level] of [
        [1, 31],
        [3, 33],
        [2, 32],
        [3, 40],
    ])
        expect(await player.open("savestore", { token: player.token, content: player.save(level), no, held: [] })).toMatchObject({
            code: 0,
        });
    expect((await player.enter()).store.data).toBe(player.save(33));
});
