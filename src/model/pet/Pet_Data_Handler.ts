/*
 * Owns the lord's pets and answers questions about their team, number and strength. The ratings it
 * compares are those of each pet's last `updateAtt`. The list is shared and mutable: `freePet`
 * removes from it directly, and both `addNew` and `brList` reorder it in place.
 */
import { DefineData } from "../../config/DefineData";
import { byStrength } from "../byStrength";
import { PetGameVO, type PetRecord } from "./PetGameVO";
import { PetProxy } from "./PetProxy";

/** The pets of a lord. */
export class Pet_Data_Handler {
    list: PetGameVO[] = [];

    addNew(pet: PetGameVO): void {
        this.list.push(pet);
        this.list.sort((a, b) => a.roleInfo.id - b.roleInfo.id);
    }

    updateAtt(): void {
        for (const pet of this.list) pet.updateAtt();
    }

    get battleList(): PetGameVO[] {
        return this.list.filter(inBattle);
    }

    /** The list itself, the strongest first. */
    get brList(): PetGameVO[] {
        // Reading this reorders `list` for everyone who holds it, until `addNew` sorts by kind
        // again.
        return this.list.sort(byStrength);
    }

    /** The sum of the best ratings of each kind. */
    get totalBR(): number {
        const best = new Map<number, number>();
        // Ratings of 300 and 500 in one kind and 200 in another give 500 + 200 = 700.
        for (const { roleInfo, br } of this.list) best.set(roleInfo.id, Math.max(br.v, best.get(roleInfo.id) ?? 0));
        return [...best.values()].reduce((sum, br) => sum + br, 0);
    }

    getMaxBr(id: number): number {
        return this.list.reduce((best, pet) => (pet.roleInfo.id === id ? Math.max(best, pet.br.v) : best), 0);
    }

    get isFull(): boolean {
        return this.list.length >= DefineData.MAX_PET_NUM.v;
    }

    get hasBattlePet(): boolean {
        return this.list.some(inBattle);
    }

    get saveData(): PetRecord[] {
        return this.list.map(pet => pet.saveData);
    }

    set loadData(records: PetRecord[]) {
        // Appends without clearing, so the list should be empty beforehand. Records of unknown
        // kinds are dropped.
        for (const record of records) {
            const id = Number(record[0]);
            if (!PetProxy.instance.getInfo(id)) continue;
            const pet = new PetGameVO(id);
            pet.loadData = record;
            this.list.push(pet);
        }
    }
}

function inBattle(pet: PetGameVO): boolean {
    return pet.status.v >= 1;
}
