/*
 * Checks what a pet carries besides its growth: latents, souls, the skill and talents, each with
 * its price and its condition. Every test opens the window with one pet, pays for an exact number
 * of steps and reads the outcome from the pet and the page. The draw is 0 by default, which takes
 * the first candidate and makes the results predictable.
 */
import { expect, test } from "vitest";
import { CommonText } from "../../../src/config/CommonText";
import { DefineData } from "../../../src/config/DefineData";
import { Lang } from "../../../src/config/Lang";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { PetProxy } from "../../../src/model/pet/PetProxy";
import { PetLatentItem } from "../../../src/town/pet/PetLatentItem";
import { PetSoulItem } from "../../../src/town/pet/PetSoulItem";
import { PetText } from "../../../src/town/pet/PetText";
import { UiText } from "../../../src/ui/UiText";
import { give } from "../../worlds/goods";
import { game, keepPets, leave, luck, openPets, pay, read, refusal, seen, settle, tap, touch } from "./keeper";

const TIGER = 181;

keepPets(0);

test("latents open one by one, no attribute comes a fourth time, and each open one costs when all are drawn anew", async () => {
    const [pet] = await openPets(TIGER);
    // Lists the open latents by slot, not in the order in which they were opened.
    const attributes = (): number[] => pet.latentArr.filter(latent => latent.isOpen).map(({ info }) => info.attID);
    tap("btnLatent");
    expect(refusal("btnOK")).toBe(Lang.load(PetText.OPEN_LATENT_FIRST));
    pay(DefineData.PET_LATENT_NEED);
    // Slot 3 is skipped, so its price is what remains in the bag. Slots 4, 0 and 1 take the first
    // attribute; slot 2 comes fourth and has to take the second.
    for (const index of [4, 0, 1, 2]) {
        touch(seen(PetLatentItem)[index]);
        await settle();
    }
    // The first row of the table each time, until it stands three times.
    const [first, second] = PetProxy.instance.latentConfigs.map(({ attID }) => attID);
    expect(attributes()).toEqual([first, first, second, first]);
    expect(GoodProxy.instance.getNum(DefineData.PET_LATENT_NEED[3].id)).toBe(DefineData.PET_LATENT_NEED[3].amount);

    // Four latents are open, so a new draw costs four times the price; one piece less is refused.
    const [need] = pet.petInfo.latentNeeds;
    give(need.id, 4 * need.amount - 1);
    expect(refusal("btnOK")).toBe(Lang.load(UiText.LACK, null, need.baseInfo.name));
    give(need.id, 1);
    tap("btnOK");
    await settle();
    // The slots are redrawn in turn while old attributes still count. Slot 0 finds the first
    // attribute three times and takes the second; slots 1 and 2 may take the first; slot 4 finds
    // it three times again and takes the second.
    expect([GoodProxy.instance.getNum(need.id), attributes()]).toEqual([0, [second, first, first, second]]);
});

test("a soul rises where the pet is old enough", async () => {
    const [pet] = await openPets(TIGER);
    const [, soul] = pet.soulArr;
    const { baseInfo, level } = soul;
    pet.level.setv(baseInfo.levelList[1].v - 1);
    // Brings the attack in line with the level just set, so that the later difference comes from
    // the soul alone.
    pet.updateAtt();
    const attack = pet.attack.v;
    // The price of the second step is paid as well, so what stops it is the pet's level, one short
    // of the requirement, and not a lack of goods.
    pay([...baseInfo.getNeedList(0), ...baseInfo.getNeedList(1)]);
    touch(seen(PetSoulItem)[1]);
    tap("btnOK");
    expect([level.v, pet.attack.v]).toEqual([1, attack + baseInfo.getAttValue(1)]);
    expect([game.find("btnOK"), read("txtNeed")]).toEqual([null, Lang.load(PetText.SOUL_LEVEL, null, baseInfo.levelList[1].v)]);
    leave();
    expect(seen(PetSoulItem)[1].txtLevel.text).toBe("Lv1");
});

test("the skill waits for the pet's level", async () => {
    const [pet] = await openPets(TIGER);
    const { skillVO } = pet;
    const row = PetProxy.instance.getSkillInfo(skillVO.baseInfo.id)!;
    pay([row.getNeedVO(1)]);
    // One level below the requirement is refused, while exactly the required level is enough.
    pet.level.setv(row.getNeedLevel(1) - 1);
    tap("btnSkill");
    expect(refusal("btnOK")).toBe(Lang.load(PetText.LEVEL_TOO_LOW));
    pet.level.setv(row.getNeedLevel(1));
    tap("btnOK");
    expect([skillVO.level.v, GoodProxy.instance.getNum(row.getNeedVO(1).id)]).toEqual([2, 0]);
    // Sets the highest level directly; the page is then closed and opened again to be built from
    // it.
    skillVO.level.setv(skillVO.baseInfo.maxLevel);
    leave();
    tap("btnSkill");
    expect([game.find("btnOK"), game.find("groupMax") !== null]).toEqual([null, true]);
});

test("a draw replaces all talents, and none comes twice", async () => {
    const [pet] = await openPets(TIGER);
    const { talentNeeds } = pet.petInfo;
    tap("btnTalent");
    expect(read("txtInfor")).toBe(Lang.load(CommonText.NO_TALENT));
    pay(talentNeeds, 2);
    // Three talents, each of them the last that is left.
    luck.mockReturnValue(0.999);
    tap("btnOK");
    await settle();
    expect(pet.talentArr.map(({ baseInfo }) => baseInfo.id)).toEqual([815, 814, 813]);
    // The draw also decides how many talents come: 0.999 brought three, 0 brings one. The three
    // old ones are gone, so talents are replaced and not added to.
    luck.mockReturnValue(0);
    tap("btnOK");
    await settle();
    expect(pet.talentArr.map(({ baseInfo, level }) => [baseInfo.id, level.v])).toEqual([[801, 1]]);
});
