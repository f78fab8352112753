import type { ABattle } from "../../battle/ABattle";
import type { HellInforVO } from "../../config/campaign/HellInforVO";
import { DefineData } from "../../config/DefineData";
import type { PanelEvent } from "../../core/PanelEvent";
import { AVictoryPanel } from "../../mission/AVictoryPanel";
import { patronText } from "../../mission/patronText";
import { LordProxy } from "../../model/lord/LordProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { enterFloor } from "./enterFloor";
import { WinHellUI } from "./WinHellUI";

/** x of the close button beside the button for the next floor, and when it is alone. */
const CLOSE = { beside: 745, alone: 680 };

/** The victory window of a floor, with a button for the next one. */
export class WinHellPanel extends AVictoryPanel<WinHellUI> {
    protected override readonly view = WinHellUI;
    private _info!: HellInforVO;

    constructor(private readonly battle: Pick<ABattle, "handleWinQuit">) {
        super();
    }

    initilize(info: HellInforVO): void {
        this._info = info;
        this.show();
        this._ui.showReward(info.rewardList);
        const [lord, hero] = info.expList!.map(({ v }) => v + patronText(v));
        this._ui.showExp(lord, hero);
    }

    override showTweenEnd(): void {
        super.showTweenEnd();
        const { btnNext, btnClose } = this._ui;
        btnNext.visible = this.hasNext;
        btnClose.visible = true;
        btnClose.x = btnNext.visible ? CLOSE.beside : CLOSE.alone;
    }

    /** Whether the next floor can be entered from here; not when the player first has to see a newly unlocked feature. */
    private get hasNext(): boolean {
        const { id } = this._info;
        return (
            !UnlockProxy.instance.getInfoWithHell(id) &&
            !!HellProxy.instance.getInfo(id + 1)?.isOpen &&
            LordProxy.instance.curEnergy.v >= DefineData.ENERGY_HELL.v
        );
    }

    override onPanel({ nameType }: PanelEvent<WinHellUI>): void {
        if (nameType === "btnClose") this.battle.handleWinQuit();
        else if (nameType === "btnNext") enterFloor();
    }
}
