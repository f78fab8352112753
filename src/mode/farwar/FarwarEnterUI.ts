/*
 * Shows one stage's name and enemies, and whether the day's entries still allow a fight there. The
 * constructor puts the enemy strip into the layout's box once; initilze then refills everything
 * for the stage it is given. The entry count comes from a single counter row and is not tied to
 * the stage.
 */
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { Scroller } from "../../engine/Scroller";
import { EnemyStrip } from "../../mission/world/EnemyStrip";
import { MarkProxy } from "../../model/mark/MarkProxy";
import type { FarwarVO } from "../../model/union/FarwarVO";
import { FarwarText } from "./FarwarText";

/** What waits in a stage, and how often the lord may still go there. */
export class FarwarEnterUI extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly scrollEnemy: Scroller;
    declare readonly groupEnemy: Box;
    declare readonly txtNum: Label;
    declare readonly btnEnter: Button;
    declare readonly btnClose: Image;
    /** The day's entries, of which the first is free. */
    readonly mark = MarkProxy.instance.row(Counter.FARWAR_ENTRIES);
    private readonly enemies: EnemyStrip;

    constructor() {
        super("UNION_FARWAR_ENTER_UI");
        this.enemies = new EnemyStrip(this.groupEnemy);
        this.initBtnTouch([this.btnEnter]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilze({ baseInfo }: FarwarVO): void {
        this.txtName.text = Lang.load(FarwarText.STAGE, null, baseInfo.id);
        // The window is used again for other stages, so a scroll still running from the last one
        // is stopped before the position is set back to 0.
        this.scrollEnemy.stopAnimation();
        this.scrollEnemy.scrollH = 0;
        this.enemies.show(baseInfo.attArr);
        const { cur, leftNum, isFinish } = this.mark;
        // While cur is 0 the text offers 1 free entry; from the first entry on it shows leftNum
        // instead.
        this.txtNum.text = cur.v ? Lang.load(FarwarText.ENTRIES_LEFT, null, leftNum) : Lang.load(FarwarText.FREE_ENTRIES, null, 1);
        this.btnEnter.enabled = !isFinish;
    }
}
