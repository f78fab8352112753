/*
 * Draws one place of the escort board from its EscortVO. initData sets what stays fixed for a
 * transport, and update() re-reads the rest, so it can be called again whenever time or status
 * changes. A place is either locked, moving or standing, and a standing one is detailed by
 * showStatus.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { EscortVO } from "../../model/town/EscortVO";
import { roadTime } from "../../model/town/roadTime";
import { EscortText } from "./EscortText";
import { showEscortName } from "./showEscortName";

/** A place on the escort board: a transport that waits, travels or has arrived. */
export class EscortItem extends LayoutEUI {
    declare readonly imgLock: Image;
    declare readonly group: Box;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtPer: Label;
    declare readonly txtMove: Label;
    declare readonly groupStatus: Box;
    declare readonly txtStatus: Label;
    declare readonly imgFinish: Image;
    declare readonly imgTip: Image;
    /**
     * Assigned by initData, which must run before update().
     */
    vo!: EscortVO;

    constructor() {
        super("ESCORT_ITEM");
        setTouch(this, "self");
    }

    initData(escort: EscortVO): void {
        this.vo = escort;
        this.imgIcon.source = escort.baseInfo.icon;
        showEscortName(this.txtName, escort.baseInfo);
        this.update();
    }

    update(): void {
        const { isOpen, isMoving, reducePer, baseInfo, time } = this.vo;
        this.imgLock.visible = !isOpen;
        this.group.visible = isOpen;
        // A locked place shows the lock alone, so the hidden parts need no values.
        if (!isOpen) return;
        this.setMoveVisible(isMoving);
        if (isMoving) {
            // reducePer is the share lost, so 15 shows as 85.
            this.txtPer.text = Lang.load(EscortText.GOODS_LEFT, null, 100 - reducePer);
            // time counts up: with 600 needed and 150 passed, 450 are left.
            this.txtMove.text = `${Lang.load(EscortText.ON_THE_WAY)}\n${roadTime(baseInfo.needTime - time.v)}`;
        } else this.showStatus();
    }

    /**
     * Road texts and status group exclude each other, so one flag drives both.
     */
    setMoveVisible(isMoving: boolean): void {
        this.txtPer.visible = this.txtMove.visible = isMoving;
        this.groupStatus.visible = !isMoving;
    }

    showStatus(): void {
        const { hasGet, status } = this.vo;
        // A standing place has three states: reward taken shows the finish picture, a positive
        // status with the reward still there shows arrived and the tip mark, and anything else
        // invites the player to send it.
        const isArrived = !hasGet && status.v > 0;
        this.txtStatus.visible = !hasGet;
        this.txtStatus.text = Lang.load(isArrived ? EscortText.ARRIVED : EscortText.SEND_ME);
        this.imgTip.visible = isArrived;
        this.imgFinish.visible = hasGet;
    }
}
