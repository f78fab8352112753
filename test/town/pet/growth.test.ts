/*
 * Plays the four ways a pet grows (food, stars, growth washes, flair washes) by tapping through
 * its window, and compares the pet and the bag before and after. Each test gets a new game with
 * one pet from openPets, so the goods it counts are those it gave itself. Chance is fixed at 0.5
 * unless a test sets another number through luck. Steps that are saved need settle before their
 * result is read.
 */
import { expect, test, vi } from "vitest";
import { CommonText } from "../../../src/config/CommonText";
import { DefineData } from "../../../src/config/DefineData";
import { Lang } from "../../../src/config/Lang";
import { ExpAddItem } from "../../../src/home/hero/ExpAddItem";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { PetProxy } from "../../../src/model/pet/PetProxy";
import { PetUtils } from "../../../src/model/pet/PetUtils";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { PetText } from "../../../src/town/pet/PetText";
import { UiText } from "../../../src/ui/UiText";
import { give } from "../../worlds/goods";
import { game, keepPets, leave, luck, openPets, pay, read, refusal, seen, settle, tap, touch } from "./keeper";

const TIGER = 181;
const [FISH, STAR_STONE] = [1750, 1759];

keepPets(0.5);

test("food raises a pet by one level or as far as it can go, and what is left stays in the bag", async () => {
    const [pet] = await openPets(TIGER);
    tap("btnLevel");
    expect(refusal("btnUse")).toBe(Lang.load(CommonText.CHOOSE_ITEM));
    give(FISH, 100_000);
    touch(seen(ExpAddItem)[0]);
    // One food cannot be split, so the number eaten is rounded up: if a level needed 250 and a
    // food gave 100, three would go. The test sets level 5 directly to know which row countExp
    // must use.
    pet.level.setv(5);
    const needed = Math.ceil(PetUtils.countExp(5) / GoodProxy.instance.getInfo(FISH)!.getArg(0));
    tap("btnOne");
    expect([pet.level.v, GoodProxy.instance.getNum(FISH)]).toEqual([6, 100_000 - needed]);

    tap("btnAll");
    const [cap, next] = DefineData.PET_MAX_LEVEL.map(({ v }) => v);
    expect([pet.level.v, GoodProxy.instance.getNum(FISH) > 0]).toEqual([cap, true]);
    expect(refusal("btnUse")).toBe(Lang.load(PetText.LEVEL_FULL));
    // PET_MAX_LEVEL is indexed by star. One star lifts the pet's own limit from cap to next, so
    // with the lord's level also at cap it is now the lord who holds the pet back, and the refusal
    // changes.
    pet.star.setv(1);
    LordProxy.instance.vo.level.setv(cap);
    expect([next > cap, refusal("btnUse")]).toEqual([true, Lang.load(PetText.LORD_LEVEL_REACHED)]);
    leave();
    expect(read("txtLevel")).toBe(`Lv${cap}`);
});

test("a star that luck brought is saved with its price; after the tenth there is nothing to raise", async () => {
    const [pet] = await openPets(TIGER);
    const row = PetProxy.instance.getStarInfo(TIGER)!;
    pet.star.setv(8);
    tap("btnStar");
    expect(refusal("btnOK")).toBe(Lang.load(UiText.LACK, null, row.getNeedList(8)[0].baseInfo.name));
    // Pays for two attempts at the ninth star and one at the tenth, because a failed attempt uses
    // up its price too.
    pay([...row.getNeedList(8), ...row.getNeedList(8), ...row.getNeedList(9)]);
    luck.mockReturnValue(0.99);
    tap("btnOK");
    await settle();
    expect([pet.star.v, read("txtNew")]).toEqual([8, `Lv${DefineData.PET_MAX_LEVEL[9].v}`]);
    game.run(4000);

    luck.mockReturnValue(0);
    // The star must already be raised when the save begins, or the stored game would lack it. The
    // check therefore runs inside the save and stands in for one call.
    vi.mocked(StoreProxy.instance.saveAwait).mockImplementationOnce(async () => {
        expect(pet.star.v).toBe(9);
        return true;
    });
    tap("btnOK");
    await settle();

    give(STAR_STONE, 20);
    luck.mockReturnValue(0.999);
    // A draw of 0.999 succeeds just at a full 100%. Each stone adds 5 points, so a rate of 38
    // would take ceil(62 / 5) = 13 stones, and 20 stones can close a gap of up to 100.
    while (read("txtRate") !== Lang.load(CommonText.CHANCE, null, "100%")) tap("btnAdd");
    tap("btnOK");
    await settle();
    expect([pet.star.v, GoodProxy.instance.getNum(STAR_STONE)]).toEqual([10, 20 - Math.ceil((100 - row.getRate(9)) / 5)]);
    expect([game.shows("PET_STAR_UI"), game.shows("PetUI"), game.find("btnStar")]).toEqual([false, true, null]);
});

test("twenty growth washes make the next one good; the player's word decides what the pet keeps", async () => {
    const [pet] = await openPets(TIGER);
    const before = [pet.quality.v, pet.grow.v];
    // The coming wash is the twentieth. Its result is refused with btnKeep, yet it still counts,
    // so the tip announces the sure one.
    pet.resetNum.setv(19);
    tap("btnGrow");
    pay(pet.petInfo.growNeeds, 2);
    tap("btnOK");
    await settle();
    expect(game.shows("PET_GROW_RESULT_UI")).toBe(true);
    tap("btnKeep");
    expect([[pet.quality.v, pet.grow.v], read("txtTip")]).toEqual([before, Lang.load(PetText.GROWTH_SURE_NEXT)]);

    tap("btnOK");
    await settle();
    // br is the live value and weak a copy of its number, which lets the two be compared after the
    // change.
    const { br } = pet;
    const weak = br.v;
    tap("btnChange");
    await settle();
    expect([pet.quality.v, pet.resetNum.v, br.v > weak]).toEqual([4, 0, true]);
    expect(refusal("btnOK")).toBe(Lang.load(UiText.LACK, null, pet.petInfo.growNeeds[0].baseInfo.name));
    leave();
    expect(read("txtQuality")).toBe(Lang.PET_QUALITY_NAME[4]);
});

test("a flair wash changes all four together, for better or worse", async () => {
    const [pet] = await openPets(TIGER);
    // 1000 lies above the 550 that a draw of 0.5 gives, so accepting the wash makes this flair
    // worse. Until btnChange is tapped the old value stands.
    pet.flair_hp.setv(1000);
    tap("btnFlair");
    pay(pet.petInfo.flairNeeds);
    tap("btnOK");
    await settle();
    expect(pet.flair_hp.v).toBe(1000);
    tap("btnChange");
    await settle();
    expect([pet.flair_hp, pet.flair_attack, pet.flair_phy, pet.flair_mag].map(({ v }) => v)).toEqual([550, 550, 550, 550]);
});
