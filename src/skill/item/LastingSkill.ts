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
        const { list } = this;
        for (let i = 0; i < list.length; i++)
            if (list[i].kill) list.splice(i--, 1)[0].destroy();
            else list[i].update();
    }

    override destroy(): void {
        super.destroy();
        for (const one of this.list) one.destroy();
        this.list.length = 0;
    }
}
