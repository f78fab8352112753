import type { Honor, HonorGoal } from "../../config/ids/Progress";
import type { HonorInforVO } from "../../config/progress/HonorInforVO";
import { must } from "../../config/row";
import { once, single } from "../../engine/single";
import { countGoals, readGoals, writeGoals } from "../GoalVO";
import type { Holder } from "../Holder";
import { HonorVO } from "./HonorVO";

/** The achievements in their four tabs. */
export class HonorProxy implements Holder {
    static get instance(): HonorProxy {
        return single(HonorProxy);
    }

    list: HonorVO[] = [];
    private readonly byID = new Map<number, HonorVO>();
    /** Ids of the achievements that have a successor. */
    private readonly openers = new Set<number>();

    constructor() {
        once(HonorProxy);
    }

    set configs(rows: HonorInforVO[]) {
        this.list = rows.map(row => new HonorVO(row));
        this.byID.clear();
        this.openers.clear();
        for (const honor of this.list) {
            this.byID.set(honor.baseInfo.id, honor);
            this.openers.add(honor.baseInfo.openID);
        }
    }

    startNew(): void {
        readGoals(this.list);
    }

    set loadData(section: string | null | undefined) {
        readGoals(this.list, section);
    }

    get saveData(): string {
        return writeGoals(this.list);
    }

    /** Achievements with arguments count only reports that bring the same ones. */
    addProcess(type: HonorGoal, args: readonly number[] | null = null, count = 1): void {
        const fitting = this.list.filter(({ baseInfo }) => !baseInfo.needArg || (args && baseInfo.isRightArg(args)));
        countGoals(fitting, type, count);
    }

    /** The achievements of a tab; a claimed one is replaced by its successor. */
    getList(label: number): HonorVO[] {
        const shown = this.list.filter(
            honor => honor.baseInfo.label === label && honor.isOpen && !(honor.hasGet && this.isOpenOther(honor.baseInfo.id)),
        );
        return shown.length > 2 ? shown.sort((a, b) => b.sortIndex - a.sortIndex) : shown;
    }

    isOpenOther(id: number): boolean {
        return this.openers.has(id);
    }

    /** The achievement that must exist. */
    row(id: Honor): HonorVO {
        return must(this.getVO(id), "honor", id);
    }

    getVO(id: Honor): HonorVO | null {
        return this.byID.get(id) ?? null;
    }
}
