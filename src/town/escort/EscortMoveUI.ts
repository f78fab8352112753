import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { VassalProxy } from "../../model/hero/VassalProxy";
import type { EscortVO } from "../../model/town/EscortVO";
import { DropGroup } from "../../ui/items/DropGroup";
import { EscortTeam } from "./EscortTeam";
import { EscortText } from "./EscortText";

export class EscortMoveUI extends LayoutEUI {
    declare readonly txtStatus: Label;
    declare readonly btnStop: Button;
    declare readonly btnSpeed: Image;
    declare readonly btnGet: Button;
    declare readonly txtAffair: Label;
    declare readonly group: Box;
    declare readonly groupDrop: Box;
    vo!: EscortVO;
    private readonly team: EscortTeam;
    private readonly drops: DropGroup;

    constructor() {
        super("ESCORT_MOVE_UI");
        this.team = new EscortTeam(this.group);
        this.drops = new DropGroup(5, 0, 0, 90, 1, true, this.groupDrop);
        this.initBtnTouch([this.btnStop, this.btnGet]);
        this.initDisplayTouch([this.btnSpeed]);
    }

    initilize(escort: EscortVO): void {
        const { teamNum, dropInfo } = escort.baseInfo;
        const vassals = escort.teamArr.map(id => VassalProxy.instance.getVO(id));
        this.vo = escort;
        this.team.show(vassals, teamNum);
        this.drops.show(dropInfo);
        this.update();
    }

    update(): void {
        const { isArrive, baseInfo, time, reducePer, affairStr } = this.vo;
        const left = `${Lang.load(EscortText.ON_THE_WAY)}：${TxtUtils.convertTimeMS(baseInfo.needTime - time.v, true)}`;
        this.txtStatus.text = `${isArrive ? Lang.load(EscortText.ARRIVED) : left}   ${Lang.load(EscortText.GOODS_LEFT, null, 100 - reducePer)}`;
        this.btnStop.enabled = this.btnSpeed.visible = !isArrive;
        this.btnGet.visible = isArrive;
        this.txtAffair.textFlow = affairStr;
    }
}
