/*
 * Keeps the governor, probe status and trouble of each town and answers questions about them for
 * others. Hourly tries are handed to two trouble sources, which write their results straight into
 * the towns. Whether a town is open is not saved but follows from its mission, so missions must be
 * up to date before saving or listing.
 */
import type { TownInforVO } from "../../config/town/TownInforVO";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import { ModelText } from "../ModelText";
import { readRecords } from "../records";
import { TownVO } from "./TownVO";
import { TroubleObj } from "./TroubleObj";
import { tellHome } from "./tellHome";

/** The towns that the lord governs. */
export class TownProxy implements Holder {
    static get instance(): TownProxy {
        return single(TownProxy);
    }

    list: TownVO[] = [];
    /** The sources of raids and of demands for goods. */
    private readonly troubles = [new TroubleObj(1, 3, 3, 65), new TroubleObj(2, 1, 3, 50)];

    constructor() {
        once(TownProxy);
    }

    set configs(rows: TownInforVO[]) {
        this.list = rows.map(row => new TownVO(row));
    }

    startNew(): void {
        for (const { heroID, status, trouble } of this.list) for (const cell of [heroID, status, trouble]) cell.setv(0);
    }

    set loadData(section: string | null | undefined) {
        this.startNew();
        // Missing values count as 0: a record with only an id and a governor loads as an unprobed
        // town without trouble.
        for (const [id, heroID = 0, status = 0, trouble = 0] of readRecords(section)) {
            const town = this.getVO(id);
            town?.heroID.setv(heroID);
            town?.status.setv(status);
            town?.trouble.setv(trouble);
        }
    }

    /**
     * Closed towns are left out and get zeros from startNew on loading.
     */
    get saveData(): string {
        return this.list
            .filter(town => town.isOpen)
            .map(({ baseInfo, heroID, status, trouble }) => `${baseInfo.id}&${heroID.v}&${status.v}&${trouble.v}`)
            .join("|");
    }

    dailyRefresh(): void {
        // Only the probe status is daily; governors and troubles last until something else changes
        // them.
        for (const town of this.list) town.status.setv(0);
    }

    /** Removes governors who are no longer vassals. */
    handleEnter(): void {
        // Vassals must be loaded by now, since a governor who cannot be found loses his town.
        for (const town of this.list) if (town.hasHero && !town.vassalVO) town.heroID.setv(0);
    }

    /** Draws troubles, with one try for each hour that has passed. */
    addTrouble(tries: number): void {
        // The sources run one after the other and each looks for quiet towns anew, so a town
        // struck by the first is not struck again by the second.
        for (const source of this.troubles) source.addTrigger(tries);
    }

    /** All towns can be probed again. */
    resetProbe(): void {
        this.dailyRefresh();
        if (this.hasOpen) tellHome(ModelText.TOWNS_CAN_BE_PROBED);
    }

    getVO(id: number): TownVO | null {
        return this.list.find(town => town.baseInfo.id === id) ?? null;
    }

    getWithMission(missionID: number): TownVO | null {
        return this.list.find(town => town.baseInfo.openID === missionID) ?? null;
    }

    isHeroTown(heroID: number): TownVO | null {
        // Expects a real hero: 0 would match the first town without a governor.
        return this.list.find(town => town.heroID.v === heroID) ?? null;
    }

    /** Towns without a governor first, then those in trouble. */
    get openList(): TownVO[] {
        // The filter makes a new array, so sorting does not disturb the order of `list`.
        return this.list.filter(town => town.isOpen).sort((a, b) => b.sortIndex - a.sortIndex);
    }

    get troubleList(): TownVO[] {
        return this.list.filter(town => town.isTrouble && town.isOpen);
    }

    get hasOpen(): boolean {
        return this.list.some(town => town.isOpen);
    }
}
