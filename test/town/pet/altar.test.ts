/*
 * Runs the pet altar in its real window: picking the kind to wish for, adding companions, waiting
 * or paying, and collecting what comes of it. openAltars prepares four pets and start() clicks
 * through a complete setup, so it expects the list of altars to be on the screen. The tests then
 * move the altar's clock by hand and fix the luck to reach either outcome. A pet's altar value
 * tells where it is busy, with 0 for a free one, and it has to return to 0 when the run is
 * collected.
 */
import { expect, test } from "vitest";
import { Counter } from "../../../src/config/ids/Counter";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { PetAltarProxy } from "../../../src/model/pet/PetAltarProxy";
import type { PetAltarVO } from "../../../src/model/pet/PetAltarVO";
import type { PetGameVO } from "../../../src/model/pet/PetGameVO";
import { PetProxy } from "../../../src/model/pet/PetProxy";
import { PetAddItem } from "../../../src/town/pet/PetAddItem";
import { PetAltarChooseItem } from "../../../src/town/pet/PetAltarChooseItem";
import { PetAltarItem } from "../../../src/town/pet/PetAltarItem";
import { PetAltarJoinItem } from "../../../src/town/pet/PetAltarJoinItem";
import { PetMenuItem } from "../../../src/town/pet/PetMenuItem";
import { PetText } from "../../../src/town/pet/PetText";
import { UiText } from "../../../src/ui/UiText";
import { give } from "../../worlds/goods";
import { game, keepPets, luck, openPets, read, refusal, seen, settle, tap, touch } from "./keeper";

const [DRAGON, QILIN] = [180, 184];

keepPets(0);

/** Four pets, of which the first altar takes the first two of one nature and the one of the other. */
async function openAltars(): Promise<PetGameVO[]> {
    const pets = await openPets(DRAGON, DRAGON, DRAGON, DRAGON);
    pets.forEach((pet, i) => {
        pet.nature.setv(i ? 0 : 1);
    });
    tap("btnAltar");
    return pets;
}

async function start(): Promise<PetAltarVO> {
    // seen() is asked again before each touch, because each touch can change which items are on
    // the screen. The order is altar, kind, companions, start.
    touch(seen(PetAltarItem)[0]);
    touch(seen(PetAddItem)[0]);
    touch(seen(PetAltarChooseItem)[0]);
    touch(seen(PetAltarJoinItem)[0]);
    tap("btnOK");
    tap("btnOK");
    return PetAltarProxy.instance.list[0];
}

test("an altar wants a kind and company before it starts, and keeps both while the player is away", async () => {
    const pets = await openAltars();
    touch(seen(PetAltarItem)[0]);
    expect(refusal("btnOK")).toBe(Lang.load(PetText.CHOOSE_WISH));
    touch(seen(PetAddItem)[0]);
    touch(seen(PetAltarChooseItem)[0]);
    expect(refusal("btnOK")).toBe(Lang.load(PetText.COMPANIONS_MISSING));
    // A value of 2 places the first pet at another altar, so the remaining three cannot make up
    // the company.
    pets[0].altar.setv(2);
    touch(seen(PetAltarJoinItem)[0]);
    expect(read("txt")).toBe(Lang.load(PetText.TOO_FEW_COMPANIONS));
    game.run(4000);
    pets[0].altar.setv(0);
    // Leaves the half-finished setup, since start() begins from the list of altars.
    tap("btnClose");

    // Cleared first, so that finding it true afterwards proves that the start itself asked for a
    // save.
    SceneManager.willSave = false;
    const altar = await start();
    expect([altar.petID.v, altar.isRunning, SceneManager.willSave, MarkProxy.instance.getValue(Counter.ALTAR_1_RUNS)]).toEqual([
        QILIN,
        true,
        true,
        1,
    ]);
    // Three pets are taken and the fourth stays free, as one of the first nature and two of the
    // other are enough.
    expect(pets.map(pet => pet.altar.v)).toEqual([1, 1, 1, 0]);
    // Far more time passes than the run needs, and the time left must stop at 0 instead of turning
    // negative.
    PetAltarProxy.instance.countOffline(1e9);
    expect([altar.canBreak, altar.leftTime]).toEqual([true, 0]);
});

test.each([
    { result: "a new pet", draw: 0, count: 5 },
    { result: "a consolation", draw: 0.999, count: 4 },
])("a finished altar gives $result, and the company goes free", async ({ draw, count }) => {
    const pets = await openAltars();
    const altar = await start();
    altar.curTime.setv(altar.baseInfo.needTime);
    // The luck is fixed only after the run has started, just before it is collected: 0 brings the
    // pet, 0.999 the consolation.
    luck.mockReturnValue(draw);
    touch(seen(PetAltarItem)[0]);
    await settle();
    const consolation = PetProxy.instance.getInfo(QILIN)!.get_altar_fail_reward(0)!;
    // The array from openPets is the live list, so a new pet shows up in its length: 4 becomes 5.
    expect([pets.length, pets.some(pet => pet.altar.v > 0), altar.hasPet]).toEqual([count, false, false]);
    // Each consolation good must be there in full after a failure, and in no case after a success.
    expect(consolation.map(({ id, amount }) => GoodProxy.instance.getNum(id) === amount)).toEqual(consolation.map(() => count === 4));
    tap("btnOK");
    tap("btnClose");
    expect(seen(PetMenuItem).length).toBe(count);
});

test("a run can be ended for ingots, but not paid for once it has ended by itself", async () => {
    await openAltars();
    const altar = await start();
    const { speedPrice, needTime } = altar.baseInfo;
    touch(seen(PetAltarItem)[0]);
    tap("btnSpeed");
    expect(refusal("btnOK")).toBe(Lang.load(UiText.LACK, null, GoodProxy.instance.getInfo(Good.INGOT)!.name));
    // Ingots for two payments, so that a wrong charge in the first attempt would show in the
    // amount.
    give(Good.INGOT, 2 * speedPrice);
    tap("btnSpeed");
    // The run ends while the question is open, so the confirmation must charge nothing.
    altar.curTime.setv(needTime);
    tap("btnOK");
    expect(GoodProxy.instance.getNum(Good.INGOT)).toBe(2 * speedPrice);

    // Puts the clock back near the start, so the same altar is running again and can now be paid
    // for.
    altar.curTime.setv(1);
    tap("btnClose");
    touch(seen(PetAltarItem)[0]);
    tap("btnSpeed");
    tap("btnOK");
    // One price of the two is left, the run is over and its window has closed.
    expect([GoodProxy.instance.getNum(Good.INGOT), altar.canBreak, game.shows("PET_ALTAR_DETAIL_UI")]).toEqual([speedPrice, true, false]);
});
