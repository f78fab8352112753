import type { AttData } from "../../config/AttData";
import { DefineData } from "../../config/DefineData";
import type { EquipMakeInforVO } from "../../config/goods/EquipMakeInforVO";
import type { EquipRefineInforVO } from "../../config/goods/EquipRefineInforVO";
import type { RefineCostData } from "../../config/goods/RefineCostData";
import { Good } from "../../config/ids/Good";
import { DailyGoal, HonorGoal, TaskGoal, UnionGoal } from "../../config/ids/Progress";
import { MathUtils } from "../../core/utils/MathUtils";
import { GoodProxy } from "../good/GoodProxy";
import { GoodUtils } from "../good/GoodUtils";
import { NeedUtils } from "../good/NeedUtils";
import { NeedVO } from "../good/NeedVO";
import { tryStep } from "../good/tryStep";
import type { BodyGemVO } from "../hero/BodyGemVO";
import type { HeroBodyVO } from "../hero/HeroBodyVO";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { DailyProxy } from "../task/DailyProxy";
import { HonorProxy } from "../task/HonorProxy";
import { TaskProxy } from "../task/TaskProxy";
import { UnionTaskProxy } from "../union/UnionTaskProxy";
import { EquipProxy } from "./EquipProxy";
import type { EquipVO } from "./EquipVO";

// Crafting and improving equipment and its slots. Each function pays and grants in one synchronous step.

/** Makes a piece; heavenly fire makes it a good one. Null when the bag is full or something is short. */
export function makeEquip({ equipInfo, needList }: EquipMakeInforVO, fire: boolean): EquipVO | null {
    const price = fire ? [...needList, new NeedVO(Good.HEAVENLY_FIRE, 1)] : needList;
    if (EquipProxy.instance.isFull || !NeedUtils.pay(price)) return null;
    const equip = GoodUtils.createEquip(equipInfo, fire ? MathUtils.randomIntWithMax(3, 5) : undefined);
    EquipProxy.instance.list.push(equip);
    return equip;
}

/** Forges a slot, with a chance in percent to fail: null when it cannot be paid, else whether it succeeded. */
export function forgeSlot(slot: HeroBodyVO, price: readonly NeedVO[], chance: number): boolean | null {
    const success = tryStep(slot.forge, price, chance);
    if (success === null) return null;
    HonorProxy.instance.addProcess(HonorGoal.FORGE);
    if (success) DailyProxy.instance.addProcss(DailyGoal.FORGE);
    slot.owner.updateAtt();
    return success;
}

/** The same for the quality of a slot. */
export function raiseSlotQuality(slot: HeroBodyVO, price: readonly NeedVO[], chance: number): boolean | null {
    const success = tryStep(slot.quality, price, chance);
    if (success === null) return null;
    TaskProxy.instance.setFinish(TaskGoal.SLOT_QUALITY);
    slot.owner.updateAtt();
    return success;
}

export const socketPrice = ({ index }: BodyGemVO): NeedVO => new NeedVO(Good.SOCKET_JADE, DefineData.GEM_OPEN_NEED[index.v].v);

/** Opens a gem socket, which needs a hero level. */
export function openSocket({ owner }: HeroBodyVO, socket: BodyGemVO): boolean {
    if (owner.level.v < DefineData.GEM_OPEN_LEVEL[socket.index.v].v || !NeedUtils.pay([socketPrice(socket)])) return false;
    socket.open.setv(1);
    return true;
}

export function insertGem({ owner }: HeroBodyVO, { gemID }: BodyGemVO, gem: Good): boolean {
    if (gemID.v || !GoodUtils.checkUse(gem, 1)) return false;
    gemID.setv(gem);
    countGem(owner);
    return true;
}

/** Puts the gem back into the bag. */
export function removeGem({ owner }: HeroBodyVO, { gemID }: BodyGemVO): boolean {
    if (!gemID.v || !GoodUtils.checkUse(Good.GOLD, DefineData.GEM_REMOVE_NEED.v)) return false;
    GoodProxy.instance.addItem(gemID.v, 1, true);
    gemID.setv(0);
    countGem(owner);
    return true;
}

function countGem(hero: HeroGameVO): void {
    hero.updateAtt();
    HonorProxy.instance.addProcess(HonorGoal.GEM);
    TaskProxy.instance.setFinish(TaskGoal.GEM);
}

/** Draws refinements. The first ones are applied at once, later ones only returned for the player to choose. Null when he cannot pay. */
export function refineEquip({ refineArr }: EquipVO, info: EquipRefineInforVO, { price, stuff, randNum }: RefineCostData): AttData[] | null {
    if (!NeedUtils.pay([price, stuff])) return null;
    const drawn = info.randomAtt(randNum);
    if (!refineArr.length) refineArr.push(...drawn);
    TaskProxy.instance.setFinish(TaskGoal.REFINE);
    UnionTaskProxy.instance.addProcess(UnionGoal.REFINE);
    return drawn;
}
