/*
 * Shows one escort with its needs, its time, its drops and the places of its team. It has two
 * states, kept by setChooseVisible: either the team is still to be chosen, or it stands and the
 * escort can start. initilize must come before showTeam, since it stores the escort whose teamNum
 * sets the number of places. The panel reads vo and teamList back when the start button is tapped.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { VassalProxy } from "../../model/hero/VassalProxy";
import type { VassalVO } from "../../model/hero/VassalVO";
import type { EscortVO } from "../../model/town/EscortVO";
import { DropGroup } from "../../ui/items/DropGroup";
import { EscortTeam } from "./EscortTeam";
import { EscortText } from "./EscortText";
import { showEscortName } from "./showEscortName";

export class EscortReadyUI extends LayoutEUI {
    /**
     * These fields use declare so that no field is emitted for them; an emitted one could
     * overwrite with undefined what the base constructor has set, and the constructor below needs
     * group and groupDrop right after super.
     */
    declare readonly txtTitle: Label;
    declare readonly txtTeam: Label;
    declare readonly txtTime: Label;
    declare readonly txtNum: Label;
    declare readonly btnChoose: Button;
    declare readonly btnStart: Button;
    declare readonly group: Box;
    declare readonly groupDrop: Box;
    vo!: EscortVO;
    private readonly team: EscortTeam;
    private readonly drops: DropGroup;

    constructor() {
        super("ESCORT_READY_UI");
        this.team = new EscortTeam(this.group);
        this.drops = new DropGroup(5, 0, 0, 90, 1, true, this.groupDrop);
        this.initBtnTouch([this.btnChoose, this.btnStart]);
    }

    initilize(escort: EscortVO): void {
        const { teamNum, needTime, dropInfo } = escort.baseInfo;
        const { freeNum } = VassalProxy.instance;
        this.vo = escort;
        showEscortName(this.txtTitle, escort.baseInfo);
        this.txtTeam.text = Lang.load(EscortText.VASSALS_NEEDED, null, teamNum);
        // Whole minutes, rounded down: a needTime of 200 shows 3, and one below 60 shows 0.
        this.txtTime.text = Lang.load(EscortText.MINUTES, null, Math.floor(needTime / 60));
        this.txtNum.text = Lang.load(EscortText.FREE_VASSALS, null, freeNum);
        // An equal number is enough, in line with handleChoose in EscortReadyPanel, which refuses
        // only when freeNum is below teamNum.
        this.txtNum.textColor = freeNum >= teamNum ? Ink.good : Ink.lack;
        // The empty list clears the vassals of the previous escort, while teamNum empty places
        // stay in sight.
        this.team.show([], teamNum);
        this.drops.show(dropInfo);
        this.setChooseVisible(true);
    }

    showTeam(vassals: readonly VassalVO[]): void {
        this.team.show(vassals, this.vo.baseInfo.teamNum);
        this.setChooseVisible(false);
    }

    /** `on`: the team is still to be chosen, so the start button is disabled. */
    setChooseVisible(on: boolean): void {
        this.txtNum.visible = this.btnChoose.visible = on;
        this.btnStart.enabled = !on;
    }

    /**
     * Ids without duplicates. Places without a vassal add nothing, so the list is empty until
     * showTeam has run.
     */
    get teamList(): number[] {
        return this.team.ids;
    }
}
