import { stepAll } from "../../core/stepAll";
import { PackSkill } from "../PackSkill";

/** An object that an item creates on the field for a limited time. */
interface Lasting {
    readonly kill: boolean;
    update(): void;
    destroy(): void;
}

/** An item that creates such objects. */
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
