/*
 * Draws one task of the board with its reward, progress and vassals. The status sorts a task into
 * waiting at 0 or less, running at 1 and finished above that, and showData derives the buttons,
 * the tip image and the bar from it. The vassal icons are created once and then filled or hidden
 * for each task, so an item can be given another task at any time.
 */
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { RewardVO } from "../../model/good/RewardVO";
import { VassalProxy } from "../../model/hero/VassalProxy";
import type { WantedVO } from "../../model/town/WantedVO";
import { VassalItem } from "../../ui/items/VassalItem";
import { TapTip } from "../../ui/tips/TapTip";
import { TipID } from "../../ui/tips/TipID";
import { WantedText } from "./WantedText";

const TEAM = 4;

/** A task on the board. */
export class WantedItem extends AScrollItem<WantedVO> {
    declare readonly txtDes: Label;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtNum: Label;
    declare readonly txtVassal: Label;
    declare readonly groupVasal: Box;
    declare readonly imgTip: Image;
    declare readonly btnAccept: Button;
    declare readonly btnGet: Button;
    declare readonly txtBar: Label;
    declare readonly imgBar: Image;
    private readonly tip: TapTip<"GOOD">;
    private readonly team = Array.from({ length: TEAM }, () => new VassalItem());

    constructor() {
        super("WANTED_ITEM");
        this.tip = new TapTip(TipID.GOOD, this.imgIcon);
        this.team.forEach((item, i) => {
            item.scale.set(0.83);
            // Runs from right to left at 165, 110, 55 and 0, and a later icon is drawn over the
            // one before it.
            item.x = 165 - 55 * i;
            this.groupVasal.addChild(item);
        });
        this.initBtnTouch([this.btnAccept, this.btnGet]);
    }

    protected override showData(task: WantedVO): void {
        const { baseInfo, status } = task;
        this.txtDes.text = baseInfo.des;
        this.txtDes.textColor = ConstData.COLOR[baseInfo.quality];
        // Only the first reward is shown, and a task without one would throw here.
        this.showReward(baseInfo.rewardArr[0]);
        const waiting = status.v <= 0;
        const running = status.v === 1;
        // A running task that is complete swaps the progress image for the button to collect, so
        // the two do not appear together.
        const complete = running && task.isComplete;
        this.btnAccept.visible = waiting;
        this.btnGet.visible = complete;
        this.imgTip.visible = !waiting && !complete;
        this.imgTip.source = running ? "IMG_TIP_PROCESS_png" : "IMG_TIP_FINISH_png";
        this.txtVassal.visible = waiting && baseInfo.needTime;
        this.groupVasal.visible = running && baseInfo.needTime;
        // Without needed time both vassal parts are hidden just above, so what they still hold
        // from an earlier task is not seen.
        if (baseInfo.needTime) this.showVassals(task);
        this.txtBar.text = waiting || running ? `${task.curProcess}/${baseInfo.total}${task.processName}` : "---";
        // A running task at 3 of 4 fills the bar to 0.75; a finished one shows an empty bar and
        // dashes instead.
        this.imgBar.scale.x = waiting || running ? task.curProcess / baseInfo.total : 0;
    }

    private showReward({ baseInfo: good, amount }: RewardVO): void {
        this.imgKuang.source = good.iconKuang;
        this.imgIcon.source = good.icon;
        this.txtNum.text = `×${amount}`;
        // The tip is tied to the icon for good, so it has to be given the new good whenever the
        // icon changes.
        this.tip.setData(good);
    }

    private showVassals({ baseInfo, teamArr }: WantedVO): void {
        const needed = baseInfo.vassals;
        this.txtVassal.text = Lang.load(WantedText.VASSALS_NEEDED, null, needed);
        // With 2 free vassals and 3 needed the text takes the colour for a lack; exactly 3 are
        // enough.
        this.txtVassal.textColor = VassalProxy.instance.freeNum >= needed ? Ink.good : Ink.lack;
        this.team.forEach((item, i) => {
            // A team of two fills the first two icons and hides the rest; members beyond the
            // fourth have no icon.
            item.visible = i < teamArr.length;
            if (item.visible) item.initData(VassalProxy.instance.getVO(teamArr[i]));
        });
    }
}
