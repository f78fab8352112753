/*
 * Holds the areas with the one currently shown, and saves each area as its id followed by its
 * cells in order.
 */
import { readRecords } from "../records";
import type { StarAreaVO } from "./StarAreaVO";

/** The areas of the campaign or of the realms, and the one that the map shows. */
export class StarAreaList<VO extends StarAreaVO> {
    list: VO[] = [];
    curWorld!: VO;

    startNew(): void {
        for (const area of this.list) for (const cell of area.cells) cell.setv(0);
        // Loading also passes through here, so it puts the map back on the first area.
        this.curWorld = this.list[0];
    }

    set loadData(section: string | null | undefined) {
        this.startNew();
        // Flags absent from a record become 0, and records of unknown areas are skipped.
        for (const [id, ...flags] of readRecords(section)) this.getVO(id)?.cells.forEach((cell, i) => void cell.setv(flags[i] ?? 0));
    }

    get saveData(): string {
        return this.list.map(({ baseInfo, cells }) => [baseInfo.id, ...cells.map(cell => cell.v)].join("&")).join("|");
    }

    getVO(id: number): VO | null {
        return this.list.find(area => area.baseInfo.id === id) ?? null;
    }
}
