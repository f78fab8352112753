import { Mission_First } from "../Mission_First";
import { Mission_Guide_Obj } from "./Mission_Guide_Obj";

/** The first mission, in which the lord learns to fight. */
export class Mission_Guide extends Mission_First {
    private _guide: Mission_Guide_Obj | null = null;

    protected override overInit(): void {
        super.overInit();
        this._guide = new Mission_Guide_Obj(this);
        this.main.UI.btnOption.visible = false;
    }

    protected override start(): void {
        this._guide?.start();
        this._active = true;
    }

    protected override handleFinish(): void {
        super.handleFinish();
        this.destroyGuide();
    }

    private destroyGuide(): void {
        this._guide?.destroy();
        this._guide = null;
    }

    /** Also ends the guide when the player leaves the battle. */
    override destroy(): void {
        this.destroyGuide();
        super.destroy();
    }
}
