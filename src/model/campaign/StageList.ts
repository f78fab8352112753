/*
 * Keeps battles in table order with lookups by id and by area, and stores their status and stars
 * as text. setList has to run before loading, because records are matched to battles already in
 * the list.
 */
import { readRecords } from "../records";
import type { StageVO } from "./StageVO";

/** The battles of the campaign or of the realms in the order of their table. */
export class StageList<VO extends StageVO> {
    list: VO[] = [];
    private readonly byID = new Map<number, VO>();
    private readonly byArea = new Map<number, VO[]>();

    protected setList(list: VO[]): void {
        this.list = list;
        this.byID.clear();
        this.byArea.clear();
        for (const stage of list) {
            const { id, areaID } = stage.baseInfo;
            this.byID.set(id, stage);
            // Appends to a copy of the area's list so far, which keeps table order within the
            // area.
            this.byArea.set(areaID, [...this.collectList(areaID), stage]);
        }
    }

    startNew(): void {
        for (const { status, starNum } of this.list) for (const cell of [status, starNum]) cell.setv(0);
    }

    set loadData(section: string | null | undefined) {
        // Battles not won are missing from the saved text, so old values have to be cleared first.
        this.startNew();
        // A record such as 12&1&3 sets status 1 and three stars on battle 12; an unknown id is
        // skipped.
        for (const [id, status = 0, stars = 0] of readRecords(section)) {
            const stage = this.getVO(id);
            stage?.status.setv(status);
            stage?.starNum.setv(stars);
        }
    }

    /** Saves only the battles that were won. */
    get saveData(): string {
        return this.list
            .filter(stage => stage.status.v > 0)
            .map(({ baseInfo, status, starNum }) => `${baseInfo.id}&${status.v}&${starNum.v}`)
            .join("|");
    }

    getVO(id: number): VO | null {
        return this.byID.get(id) ?? null;
    }

    collectList(areaID: number): readonly VO[] {
        return this.byArea.get(areaID) ?? [];
    }

    /** The first one to fight. */
    get next(): VO | null {
        // Null when no unfinished battle is unlocked.
        return this.list.find(stage => !stage.isComplete && stage.isOpen) ?? null;
    }
}
