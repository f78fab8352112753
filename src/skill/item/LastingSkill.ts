import { stepAll } from "../../core/stepAll";
import { PackSkill } from "../PackSkill";

/** What an item leaves on the field until its time is over. */
interface Lasting {
    readonly kill: boolean;
    update(): void;
    destroy(): void;
}

/** An item whose work goes on after its use. */
export abstract class LastingSkill<T extends Lasting> extends PackSkill {
    protected readonly list: T[] = [];

    override update(): void {
        super.update();
        stepAll(this.list);
    }

    override destroy(): void {
        super.destroy();
        for (const one of this.list) one.destroy();
        this.list.length = 0;
    }
}
