/*
 * Draws one task of the day with its points, progress and state. The list assigns the task to
 * data, and the setter does all the drawing, so a task that changes later shows its new progress
 * only when it is assigned again.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { ListItem } from "../../engine/List";
import type { DailyVO } from "../../model/task/DailyVO";
import { HomeText } from "../HomeText";

/** A task of the day. */
export class DailyItem extends LayoutEUI implements ListItem<DailyVO> {
    declare readonly txtScore: Label;
    declare readonly txtDes: Label;
    declare readonly imgTip: Image;
    /**
     * Required by ListItem; it is a plain field, and changing it alters nothing on the screen.
     */
    selected = false;
    private _data!: DailyVO;

    constructor() {
        super("DAILY_ITEM");
    }

    get data(): DailyVO {
        return this._data;
    }
    set data(task: DailyVO) {
        this._data = task;
        const { baseInfo, status, isFinish } = task;
        this.txtScore.text = `${Lang.load(HomeText.SCORE)}+${baseInfo.score}`;
        // With 2 of 5 done, the description is followed by （2/5）.
        this.txtDes.text = `${baseInfo.des}（${status.v}/${baseInfo.total}）`;
        this.txtDes.textColor = isFinish ? Ink.good : Ink.plain;
        this.imgTip.source = isFinish ? "IMG_TIP_FINISH_png" : "IMG_TIP_PROCESS_png";
    }
}
