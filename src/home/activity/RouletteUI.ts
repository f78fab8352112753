/*
 * Lays the prizes round the wheel, tells what the next turn costs and turns the arrow. The items
 * are built once from the list in ActivityProxy; refresh() then rereads free turns, price and
 * prizes won. spin() is only the show: it gets a finished angle and calls back when the arrow
 * stands still, after which refresh() is needed to bring the hidden group back.
 */
import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
import { GoodProxy } from "../../model/good/GoodProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { ActivityText } from "./ActivityText";
import { RouletteItem } from "./RouletteItem";

/** Where the prizes stand round the wheel. */
const PLACES = [
    [591, 305],
    [510, 386],
    [397, 386],
    [309, 305],
    [309, 190],
    [397, 100],
    [510, 100],
    [591, 190],
];

/** The wheel with its eight prizes. */
export class RouletteUI extends LayoutEUI {
    declare readonly txtTip: Label;
    declare readonly imgArrow: Image;
    declare readonly group: Box;
    declare readonly txtLeft: Label;
    declare readonly btnStart: Button;
    declare readonly btnClose: Image;
    private readonly items: RouletteItem[];

    constructor() {
        super("ROULETTE_UI");
        const { baseInfo, list } = ActivityProxy.instance.roulette;
        this.txtTip.textFlow = Lang.load(
            ActivityText.ROULETTE_TIME,
            Ink.accent,
            Lang.load(ActivityText.FROM_TO, null, baseInfo.startStr, baseInfo.endStr),
        );
        // The index pairs prize and place, so the list may hold no more slots than PLACES has
        // entries.
        this.items = list.map((slot, i) => {
            const item = new RouletteItem(slot);
            item.position.set(PLACES[i][0], PLACES[i][1]);
            return this.addChild(item);
        });
        this.initDisplayTouch([this.btnClose]);
        this.initBtnTouch([this.btnStart]);
    }

    refresh(): void {
        const { leftNum, isFinish } = MarkProxy.instance.row(Counter.FREE_ROULETTE);
        const price = DefineData.ROULETTE_PRICE.v;
        this.group.visible = !ActivityProxy.instance.roulette.isAllGet;
        this.txtLeft.text = isFinish ? Lang.load(ActivityText.TURN_PRICE, null, price) : Lang.load(ActivityText.FREE_TURNS, null, leftNum);
        // Free turns are written plainly; once they are used up, the colour tells whether the
        // ingots owned cover the price. Owning exactly the price counts as enough.
        if (!isFinish) this.txtLeft.textColor = Ink.plain;
        else this.txtLeft.textColor = GoodProxy.instance.getNum(Good.INGOT) < price ? Ink.lack : Ink.good;
        for (const item of this.items) item.refresh();
    }

    /** Three turns and on to the prize. */
    spin(rotation: number, done: () => void): void {
        this.group.visible = false;
        // Drops the full turns of the last spin without a visible jump: 1170 becomes 90. Otherwise
        // a second spin to 90 would aim at 90 + 1080 = 1170, where the arrow already is, and it
        // would not move.
        this.imgArrow.angle %= 360;
        Tween.get(this.imgArrow)
            .to({ angle: rotation + 1080 }, 3000, Ease.quadOut)
            .call(done);
    }
}
