/*
 * Shows the guild's card, notice and log, and adapts the buttons to the player's rank. The log is
 * set by showLog when the tab's data arrives, while refreshUnion reads the rest from UnionProxy
 * and can be repeated without touching the log.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import { escapeText } from "../../engine/markup";
import type { Scroller } from "../../engine/Scroller";
import { UnionProxy } from "../../model/union/UnionProxy";
import { UnionText } from "./UnionText";

export class UnionInforUI extends LayoutEUI {
    declare readonly scroller: Scroller;
    declare readonly txtLog: Label;
    declare readonly txtInfor: Label;
    declare readonly txtNotice: Label;
    declare readonly btnCession: Button;
    declare readonly btnDismiss: Button;
    declare readonly btnQuit: Button;
    declare readonly btnNotice: Button;

    constructor() {
        super("UNION_INFOR_UI");
        this.initBtnTouch([this.btnCession, this.btnDismiss, this.btnQuit, this.btnNotice]);
    }

    showLog(log: string): void {
        this.txtLog.text = log;
        // A new log starts at the top, wherever the previous one had been scrolled to.
        this.scroller.scrollV = 0;
    }

    /** Shows the guild's data, and the buttons that the player's rank allows. */
    refreshUnion(): void {
        const { own, curInfo } = UnionProxy.instance;
        const { myData, members, unionID, unionname, leaderName, createTime, notice } = own;
        this.btnCession.visible = this.btnDismiss.visible = !!myData?.isLeader;
        this.btnNotice.visible = !!myData && !myData.isNormal;
        // The leader sees this button disabled; his ways out are handing the guild over or
        // dissolving it.
        this.btnQuit.enabled = !myData?.isLeader;
        const level = Lang.load(UnionText.LEVEL, null, curInfo.level);
        // Members against the limit of the guild's level: 12 members with an amount of 30 read
        // 12/30.
        const people = `${members.length}/${curInfo.amount}`;
        // This label takes marked-up text, so the guild's and the leader's names are escaped to
        // appear literally.
        this.txtInfor.textFlow = Lang.load(
            UnionText.CARD,
            null,
            ...[unionID, escapeText(unionname), level, people, escapeText(leaderName), createTime],
        );
        this.txtNotice.text = notice || Lang.load(UnionText.NO_NOTICE);
    }
}
