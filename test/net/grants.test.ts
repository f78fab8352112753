/*
 * Checks that goods from an order, a mail or a gift code arrive exactly once when a request or its
 * reply gets lost on the way. A stubbed `fetch` stands between the client and a real server and
 * fails the routes of the step named in `broken`. Each case makes one grant, claims it under the
 * fault, then reloads the page and claims again several times. The cases share one server and one
 * player, so each measures the balance against what it was at its own start.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { Rules } from "../../server/Rules";
import { DEFAULTS } from "../../server/Settings";
import { COMMANDS } from "../../server/staff/commands";
import { World } from "../../server/World";
import { Good } from "../../src/config/ids/Good";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { RewardUtils } from "../../src/model/good/RewardUtils";
import type { RewardVO } from "../../src/model/good/RewardVO";
import { ask } from "../../src/net/ask";
import { Exchange_Req } from "../../src/net/req/mail/Exchange_Req";
import { Mail_Reward_Req } from "../../src/net/req/mail/Mail_Reward_Req";
import { MailProxy } from "../../src/net/req/mail/MailProxy";
import { Alipay_Confirm_Order_Req } from "../../src/net/req/pay/Alipay_Confirm_Order_Req";
import { Alipay_Create_Order_Req } from "../../src/net/req/pay/Alipay_Create_Order_Req";
import { Indent_Confirm_Req } from "../../src/net/req/pay/Indent_Confirm_Req";
import { Indent_Get_Process_Req } from "../../src/net/req/pay/Indent_Get_Process_Req";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { at, Player } from "../server/Player";
import { stopServers } from "../server/start";
import { tables } from "../server/tables";
import { staffedFile } from "../server/withStaff";
import { answer, online, register, reload } from "../worlds/online";

const KINDS = ["order", "mail", "code"] as const;
/**
 * Endings of the routes that each step uses; whichever claim the kind makes, "goods" hits it.
 */
const STEPS = { goods: ["indent_confirm", "mail_reward", "exchange"], save: ["savestore"] };
/**
 * Gives 3 × 2 × 2 × 2 = 24 cases. The index of a case also names its gift code and its mail.
 */
const CASES = KINDS.flatMap(kind =>
    (["goods", "save"] as const).flatMap(step =>
        ["request", "reply"].flatMap(lost => [true, false].map(saves => ({ kind, step, lost, saves }))),
    ),
);
const GOOD = 1001;
/** The amount of goods in each order, mail and gift code. */
const AMOUNT = 10;
const PRODUCT = 6;

/** The step whose request or reply is lost, until the page is reloaded. */
let broken: { step: keyof typeof STEPS; lost: string } | null = null;
/**
 * Settles the `end` promise of the running case; the stub calls it at the moment of the loss.
 */
let closed = () => {};
let staff: Player;
let game: Awaited<ReturnType<typeof online>>;

beforeAll(async () => {
    const { file, password } = await staffedFile();
    const world = new World(file, { ...DEFAULTS, now: () => at(12) }, new Rules(tables));
    // One code for each case, gift0 to gift23. They are written before the server starts on the
    // same file, hence the `close` below.
    for (const i of CASES.keys()) await COMMANDS.code.run(world, `gift${i}`, `${GOOD}&${AMOUNT}`);
    world.close();
    game = await online({ payment: "sandbox" }, file);
    staff = new Player(game.url);
    staff.token = (await staff.open("gm_login", { username: "warden", password })).content;
    vi.spyOn(console, "warn").mockReturnValue();
    const line = globalThis.fetch;
    vi.stubGlobal("fetch", async (url: string, init: RequestInit) => {
        // As long as `broken` is set, every matching request fails, not only the first.
        if (!broken || !STEPS[broken.step].some(route => url.endsWith(route))) return line(url, init);
        // With a lost reply the server has done its work and only the client doesn't know; with a
        // lost request the server never hears of it.
        if (broken.lost === "reply") await line(url, init);
        closed();
        throw new TypeError("lost");
    });
    await register("liubei-1", "刘备");
});
afterAll(() => {
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
    stopServers();
});

async function keep(rewards: RewardVO[] | undefined): Promise<void> {
    // A refused claim brings no rewards, so there is nothing to add or save.
    if (!rewards) return;
    RewardUtils.addMulti(rewards, false);
    await StoreProxy.instance.saveAwait();
}

/** Claims everything that is pending, as the windows do. */
async function take(code: string): Promise<void> {
    // Orders go without `keep`: this function adds no goods for them itself.
    for (const { order_id } of (await answer(new Indent_Get_Process_Req()))[0]) await ask(new Indent_Confirm_Req(), order_id, false);
    for (const mail of MailProxy.instance.list) await keep((await ask(new Mail_Reward_Req(), mail.info.id))?.[0]);
    // the server limits the rate of gift codes
    game.now += 60_000;
    if (code) await keep((await ask(new Exchange_Req(), code))?.[0]);
}

async function open(): Promise<void> {
    StoreProxy.instance.loadData = (await reload("liubei-1"))!;
}

test.each(CASES.map((one, i) => ({ ...one, i })))(
    "$kind: the $lost for the $step is lost, and the page saves as it is left: $saves",
    async ({ kind, i, saves, ...fault }) => {
        const before = GoodProxy.instance.getNum(Good.INGOT);
        const code = kind === "code" ? `gift${i}` : "";
        if (kind === "order") await answer(new Alipay_Confirm_Order_Req(), (await answer(new Alipay_Create_Order_Req(), PRODUCT))[0]);
        if (kind === "mail") {
            const { uid } = StoreProxy.instance.cache.account!;
            // The page is opened again after this, because `take` walks the list that the client
            // already holds.
            await staff.get("gm_add_person_mail", { sid: 1, uid, title: `${i}`, content: "。", append: `${GOOD}&${AMOUNT}` });
            await open();
        }
        const end = new Promise<void>(done => {
            closed = done;
        });
        // Set only now, so that ordering, paying and sending the mail above cannot be lost.
        broken = fault;
        // `take` may never settle after a loss; `end` lets the case go on regardless.
        await Promise.race([take(code), end]);
        broken = null;
        if (saves) await StoreProxy.instance.saveAwait();
        // Two visits with two claims each: goods still owed must come, and goods already given
        // must not come twice.
        for (let visit = 0; visit < 2; visit++) {
            await open();
            await take(code);
            await take(code);
        }
        // One more reload, so that the balance is read from what was stored and not from the
        // page's memory.
        await open();
        expect(GoodProxy.instance.getNum(Good.INGOT)).toBe(before + AMOUNT);
    },
);
