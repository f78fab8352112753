/*
 * Follows pets from hatching to release and into battle, as seen in the pet window and the lord's
 * list. The array from openPets is that list itself, so its length shows at once whether a pet
 * came or went. The draw is 0.999 by default, which fails any chance below certainty; the hatching
 * test lowers it to let the second attempt succeed.
 */
import { expect, test, vi } from "vitest";
import { DefineData } from "../../../src/config/DefineData";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { PetProxy } from "../../../src/model/pet/PetProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { PetMenuItem } from "../../../src/town/pet/PetMenuItem";
import { PetText } from "../../../src/town/pet/PetText";
import { UiText } from "../../../src/ui/UiText";
import { passRewards } from "../../worlds/window";
import { game, keepPets, luck, openPets, pay, read, refusal, seen, settle, tap, touch } from "./keeper";

const [DRAGON, TIGER] = [180, 181];

keepPets(0.999);

test("the first pet hatches from an empty window; a failure costs all the same, and the last one set free leaves it empty", async () => {
    const pets = await openPets();
    expect([game.find("groupLeft"), game.find("btnFree")]).toEqual([null, null]);
    const [first] = PetProxy.instance.configs;
    const { hatchNeeds } = first;
    // the tables let the first kind always hatch
    Object.assign(first, { hatchRate: 80 });
    tap("btnFirst");
    expect(refusal("btnHatch")).toBe(Lang.load(UiText.LACK, null, hatchNeeds[0].baseInfo.name));

    // Enough for two attempts. After the failure exactly one price is left, which shows that it
    // cost as much as a success.
    pay(hatchNeeds, 2);
    tap("btnHatch");
    await settle();
    expect([pets.length, GoodProxy.instance.getNum(hatchNeeds[0].id)]).toEqual([0, hatchNeeds[0].amount]);
    game.run(4000);

    luck.mockReturnValue(0.1);
    // By the time the save starts the new pet must be in the list, otherwise the stored game would
    // have the price paid and no pet.
    vi.mocked(StoreProxy.instance.saveAwait).mockImplementationOnce(async () => {
        expect(pets.length).toBe(1);
        return true;
    });
    tap("btnHatch");
    await settle();
    expect(read("txtInfor")).toBe(Lang.load(PetText.HATCHED, null, PetProxy.instance.configs[0].roleInfo.name));
    tap("btnOK");
    tap("btnClose");
    expect([read("txtNum"), seen(PetMenuItem).length]).toEqual([`（1/${DefineData.MAX_PET_NUM.v}）`, 1]);

    tap("btnFree");
    tap("btnOK");
    passRewards(game);
    // A pet that never rose above its first level has no food to return, so the number of fish
    // stays 0.
    expect([pets.length, GoodProxy.instance.getNum(Good.FISH), game.hit("btnFirst") !== null]).toEqual([0, 0, true]);
});

test("a pet that is locked or lies on an altar stays; one that goes gives its food back", async () => {
    const pets = await openPets(DRAGON);
    const [pet] = pets;
    // Opens the page of release anew for each try, since the reason for a refusal depends on the
    // pet's state at that moment.
    const tryFree = (): string => {
        tap("btnFree");
        return refusal("btnOK");
    };
    // Both obstacles hold at first. The lock is reported before the altar, and the altar shows
    // once the second tap on btnLock has opened the lock.
    pet.altar.setv(1);
    tap("btnLock");
    game.run(4000);
    expect(tryFree()).toBe(Lang.load(PetText.LOCKED_NOT_FREED));
    tap("btnLock");
    expect(tryFree()).toBe(Lang.load(PetText.ON_ALTAR));
    expect(pets).toEqual([pet]);

    pet.altar.setv(0);
    pet.level.setv(2);
    tap("btnFree");
    tap("btnOK");
    expect([pets.length, GoodProxy.instance.getNum(Good.FISH)]).toEqual([
        0,
        Math.ceil(290 / GoodProxy.instance.getInfo(Good.FISH)!.getArg(0)),
    ]);
    passRewards(game);
});

test("one pet of each kind goes to battle", async () => {
    const [dragon, first, second] = await openPets(TIGER, TIGER, DRAGON);
    // Two of the three are of one kind, and each is sent to battle in turn. One of that pair must
    // end at rest, with its mark in the menu hidden.
    for (const item of [0, 1, 2]) {
        touch(seen(PetMenuItem)[item]);
        tap("btnBattle");
    }
    expect([dragon, first, second].map(({ status }) => status.v)).toEqual([1, 0, 1]);
    expect(seen(PetMenuItem).map(({ imgTip }) => imgTip.visible)).toEqual([true, false, true]);
    // Applies to the pet chosen last, in the third row, so the first one fights alone.
    tap("btnRest");
    expect(LordProxy.instance.vo.pet.battleList).toEqual([dragon]);
});
