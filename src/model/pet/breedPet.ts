import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import type { PetInforVO } from "../../config/pet/PetInforVO";
import { row } from "../../config/row";
import { SaveMark } from "../../core/scene/SaveMark";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { GoodProxy } from "../good/GoodProxy";
import { GoodUtils } from "../good/GoodUtils";
import { NeedUtils } from "../good/NeedUtils";
import type { NeedVO } from "../good/NeedVO";
import { RewardUtils } from "../good/RewardUtils";
import { RewardVO } from "../good/RewardVO";
import { LordProxy } from "../lord/LordProxy";
import { MarkProxy } from "../mark/MarkProxy";
import type { MarkVO } from "../mark/MarkVO";
import type { PetAltarVO } from "./PetAltarVO";
import type { PetGameVO } from "./PetGameVO";
import { PetUtils } from "./PetUtils";

/** The counters of daily uses, by altar. */
const RUNS = [Counter.ALTAR_1_RUNS, Counter.ALTAR_2_RUNS, Counter.ALTAR_3_RUNS];

// Hatching, breeding and releasing pets. Each function pays, grants and marks in one synchronous step.

/** Tries to hatch a pet, with a chance in percent. Null when the price cannot be paid, else whether it succeeded. */
export function hatch({ id, hatchNeeds }: PetInforVO, chance: number, stones: NeedVO): boolean | null {
    if (!NeedUtils.pay([...hatchNeeds, stones])) return null;
    const success = MathUtils.checkOdds(chance);
    if (success) LordProxy.instance.vo.pet.addNew(PetUtils.create(id));
    return success;
}

export const altarRuns = ({ baseInfo }: PetAltarVO): MarkVO => MarkProxy.instance.row(RUNS[baseInfo.id - 1]);

/** Starts breeding a pet of this kind. Marked for saving at once, as it continues while the player is away. */
export function startAltar(altar: PetAltarVO, kind: number, partners: readonly PetGameVO[], chance: number, stones: NeedVO): boolean {
    if (altar.hasPet || altarRuns(altar).isFinish || !NeedUtils.pay([stones])) return false;
    altar.petID.setv(kind);
    altar.curTime.setv(1);
    altar.rate.setv(chance);
    altarRuns(altar).add();
    for (const partner of partners) partner.altar.setv(altar.baseInfo.id);
    SaveMark.instance.willSave = true;
    return true;
}

export function hurryAltar({ isRunning, curTime, baseInfo }: PetAltarVO): boolean {
    if (!isRunning || !GoodUtils.checkUse(Good.INGOT, baseInfo.speedPrice)) return false;
    curTime.setv(baseInfo.needTime);
    return true;
}

/** Ends a breeding: returns the new pet, or consolation rewards if it failed. */
export function endAltar({ petID, rate, curTime, baseInfo }: PetAltarVO): PetGameVO | RewardVO[] {
    const { pet: pets } = LordProxy.instance.vo;
    const success = MathUtils.checkOdds(rate.v);
    const id = petID.v;
    for (const partner of pets.list) if (partner.altar.v === baseInfo.id) partner.altar.setv(0);
    for (const cell of [petID, rate, curTime]) cell.setv(0);
    if (success) {
        const pet = PetUtils.create(id, MathUtils.checkOdds(baseInfo.varRate));
        pets.addNew(pet);
        return pet;
    }
    const rewards = row("pet", id).get_altar_fail_reward(baseInfo.id - 1) ?? [];
    RewardUtils.addMulti(rewards, false);
    return rewards;
}

/** Releases a pet, and returns most of the experience items it was fed. */
export function freePet(pet: PetGameVO): RewardVO[] {
    ArrayUtils.remove(pet, LordProxy.instance.vo.pet.list);
    const rewards = [...refundOf(pet), ...(pet.petInfo.freeReward ?? [])];
    if (rewards.length) RewardUtils.addMulti(rewards, true);
    return rewards;
}

function refundOf({ level, curExp }: PetGameVO): RewardVO[] {
    if (level.v <= 1) return [];
    let eaten = curExp.v;
    for (let passed = 1; passed < level.v; passed++) eaten += PetUtils.countExp(passed);
    const amount = Math.ceil(eaten / GoodProxy.instance.row(Good.FISH).exp);
    return amount > 0 ? [new RewardVO(Good.FISH, amount)] : [];
}
