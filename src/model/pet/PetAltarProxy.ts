/*
 * Keeps the breeding state of the altars and moves their clocks forward. `startAltar` fills in
 * kind, chance and time, `countOffline` advances the time, and `endAltar` empties the altar again.
 * `configs` has to be set before `loadData`, because saved records are matched to the existing
 * altars by id.
 */
import { Pet } from "../../config/ids/Pet";
import type { PetAltarInforVO } from "../../config/pet/PetAltarInforVO";
import { once, single } from "../../engine/single";
import type { TimedHolder } from "../Holder";
import { LordProxy } from "../lord/LordProxy";
import { readRecords } from "../records";
import { PetAltarVO } from "./PetAltarVO";
import type { PetGameVO } from "./PetGameVO";

/** The altars where pets breed. */
export class PetAltarProxy implements TimedHolder {
    static get instance(): PetAltarProxy {
        return single(PetAltarProxy);
    }

    readonly pace = "seconds";
    list: PetAltarVO[] = [];
    /** The kinds that can be bred; 0 is a locked choice. */
    readonly openList: readonly number[] = [Pet.QILIN, Pet.BAIZE, 0];

    constructor() {
        once(PetAltarProxy, "instance!");
    }

    set configs(rows: PetAltarInforVO[]) {
        this.list = rows.map(row => new PetAltarVO(row));
    }

    startNew(): void {
        for (const { petID, rate, curTime } of this.list) for (const cell of [petID, rate, curTime]) cell.setv(0);
    }

    set loadData(section: string | null | undefined) {
        // Clears first, since `saveData` leaves out empty altars and they would otherwise keep
        // their earlier state.
        this.startNew();
        for (const [id, petID, rate, curTime] of readRecords(section)) {
            const altar = this.getVO(id);
            if (!altar) continue;
            altar.petID.setv(petID);
            altar.rate.setv(rate);
            // A negative time restarts the breeding at second 1, the value `startAltar` also
            // begins with.
            altar.curTime.setv(curTime < 0 ? 1 : curTime);
        }
    }

    get saveData(): string | null {
        const busy = this.list.filter(altar => altar.hasPet);
        return busy.map(({ baseInfo, petID, rate, curTime }) => `${baseInfo.id}&${petID.v}&${rate.v}&${curTime.v}`).join("|") || null;
    }

    countOffline(seconds = 1): void {
        for (const { isRunning, curTime, baseInfo } of this.list) {
            // Stops at `needTime`, so a long absence cannot overshoot: at 3500 of 3600 seconds,
            // 500 more give 3600. The altar then no longer counts as running and waits for
            // `endAltar`.
            if (isRunning) curTime.setv(Math.min(baseInfo.needTime, curTime.v + seconds));
        }
    }

    getVO(id: number): PetAltarVO | null {
        return this.list.find(altar => altar.baseInfo.id === id) ?? null;
    }

    /** The free pets of a nature, which can be companions. */
    getFreeNature(nature: number): PetGameVO[] {
        return LordProxy.instance.vo.pet.list.filter(pet => pet.altar.v === 0 && pet.nature.v === nature);
    }
}
