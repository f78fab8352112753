/*
 * Shows a transport with its team, possible drops, events and remaining goods. initilize fills in
 * what belongs to the transport as a whole and ends in update(), which EscortMovePanel keeps
 * calling while it is open. Arrival swaps the choices of stopping and hurrying for the collect
 * button.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import { VassalProxy } from "../../model/hero/VassalProxy";
import type { EscortVO } from "../../model/town/EscortVO";
import { escortPrice } from "../../model/town/escort";
import { roadTime } from "../../model/town/roadTime";
import { DropGroup } from "../../ui/items/DropGroup";
import { EscortTeam } from "./EscortTeam";
import { EscortText } from "./EscortText";

export class EscortMoveUI extends LayoutEUI {
    declare readonly txtStatus: Label;
    declare readonly btnStop: Button;
    /** Price and button for finishing at once. */
    declare readonly groupSpeed: Box;
    declare readonly txtSpeed: Label;
    declare readonly btnSpeed: Button;
    declare readonly btnGet: Button;
    declare readonly txtAffair: Label;
    declare readonly group: Box;
    declare readonly groupDrop: Box;
    /**
     * Set by initilize before update() first reads it; the panel also takes it from here for its
     * actions.
     */
    vo!: EscortVO;
    private readonly team: EscortTeam;
    private readonly drops: DropGroup;

    constructor() {
        super("ESCORT_MOVE_UI");
        // Team and drops are built into boxes of the skin, so they are created after super() and
        // not as field initialisers.
        this.team = new EscortTeam(this.group);
        this.drops = new DropGroup(5, 0, 0, 90, 1, true, this.groupDrop);
        this.initBtnTouch([this.btnStop, this.btnSpeed, this.btnGet]);
    }

    initilize(escort: EscortVO): void {
        const { teamNum, dropInfo } = escort.baseInfo;
        // The transport stores its team as ids, which are turned into vassals for display.
        const vassals = escort.teamArr.map(id => VassalProxy.instance.getVO(id));
        // Must precede update(), which reads everything from vo.
        this.vo = escort;
        this.team.show(vassals, teamNum);
        this.drops.show(dropInfo);
        this.txtSpeed.text = String(escortPrice(escort));
        this.update();
    }

    update(): void {
        const { isArrive, baseInfo, time, reducePer, affairStr } = this.vo;
        // Time left is the needed time minus the time passed: 900 needed and 300 passed leave 600.
        // It is shown unless the transport has arrived.
        const left = `${Lang.load(EscortText.ON_THE_WAY)}：${roadTime(baseInfo.needTime - time.v)}`;
        // The remaining goods follow in both cases; a loss of 20 shows as 100 - 20 = 80.
        this.txtStatus.text = `${isArrive ? Lang.load(EscortText.ARRIVED) : left}   ${Lang.load(EscortText.GOODS_LEFT, null, 100 - reducePer)}`;
        // On arrival the stop button stays visible but disabled, while the hurry group disappears.
        this.btnStop.enabled = this.groupSpeed.visible = !isArrive;
        this.btnGet.visible = isArrive;
        this.txtAffair.textFlow = affairStr;
    }
}
