/*
 * Creates the arrow guide once the start of the battle is confirmed, and ends it when the mission
 * finishes or is destroyed, whichever comes first.
 */
import { Mission_First } from "../Mission_First";
import { Mission_Guide_Barrack_Obj } from "./Mission_Guide_Barrack_Obj";

/** The second and third mission, with reminders of the first steps. */
export class Mission_Guide_Barrack extends Mission_First {
    private _guide: Mission_Guide_Barrack_Obj | null = null;

    protected override confirmStart(): void {
        super.confirmStart();
        this.handleNext();
    }

    private handleNext(): void {
        this._guide = new Mission_Guide_Barrack_Obj(this);
        this._guide.start();
    }

    private destoryGuide(): void {
        this._guide?.destroy();
        // A finished mission is destroyed later as well; with null here the second call does
        // nothing.
        this._guide = null;
    }

    protected override handleFinish(): void {
        super.handleFinish();
        this.destoryGuide();
    }

    override destroy(): void {
        this.destoryGuide();
        super.destroy();
    }
}
