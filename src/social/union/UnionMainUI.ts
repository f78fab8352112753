/*
 * Fills the guild scene's overlay: the guild's name, two currencies, the buildings to tap and the
 * signs on them. The constructor places and wires the buildings once; initilize then takes the
 * guild's data and ends by handing the members to showMembers with the two boxes. refreshAsset and
 * refreshDot read the proxies anew at every call, so they also serve alone after a purchase or a
 * donation.
 */
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { Layers } from "../../core/Layers";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import type { UnionData } from "../../model/union/UnionData";
import { UnionTaskProxy } from "../../model/union/UnionTaskProxy";
import { UnlockManager } from "../../model/unlock/UnlockManager";
import { goldText } from "../../town/asset/AssetTopUI";
import { showMembers } from "./showMembers";

export class UnionMainUI extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly txtGold: Label;
    declare readonly txtMoney: Label;
    declare readonly btnMoney: Image;
    declare readonly btnClose: Image;
    declare readonly btnHall: Image;
    declare readonly btnMine: Image;
    declare readonly btnShop: Image;
    declare readonly btnAtt: Image;
    declare readonly btnTask: Image;
    declare readonly btnDonate: Image;
    declare readonly btnFarwar: Image;
    declare readonly imgLockFarwar: Image;
    declare readonly imgTipHall: Image;
    declare readonly imgTipDonate: Image;
    declare readonly imgTipTask: Image;
    /** The figures of the members, and above all of them their names. */
    declare readonly groupMain: Box;
    declare readonly groupExtra: Box;

    constructor() {
        super("UNION_UI", true);
        const houses = [this.btnHall, this.btnMine, this.btnShop, this.btnAtt, this.btnTask, this.btnDonate, this.btnFarwar];
        this.spread(houses);
        // Hidden, yet still spread and wired with the others, so making it visible is enough to
        // bring it back.
        this.btnMine.visible = false;
        const peaceful = !UnlockManager.isFarwarOpen();
        // A locked btnFarwar turns gray and gets its lock, but stays in the touch list, so whoever
        // handles the tap has to deal with the lock.
        FilterUtils.gray(this.btnFarwar, peaceful);
        this.imgLockFarwar.visible = peaceful;
        this.initDisplayTouch([this.btnClose, this.btnMoney, ...houses]);
    }

    /** Spreads the buildings over the stage's width, with their icons at fixed offsets. */
    private spread(houses: readonly Image[]): void {
        const signs: [sign: Image, house: Image][] = [
            [this.imgTipHall, this.btnHall],
            [this.imgTipDonate, this.btnDonate],
            [this.imgTipTask, this.btnTask],
            [this.imgLockFarwar, this.btnFarwar],
        ];
        // Signs go before houses, because their offset is measured from the house's middle in the
        // layout, which is lost once the house has moved. A house at x 100, 80 wide, has its
        // middle at 140: it stands at offset -40, and a sign at x 150 at +10.
        for (const [part, house] of [...signs, ...houses.map(house => [house, house])]) {
            const middle = house.x + house.width / 2;
            Layers.stand(part, middle, part.y, part.x - middle);
        }
    }

    initilize({ unionname, hasApply, members }: UnionData): void {
        this.txtName.text = unionname;
        this.imgTipHall.visible = hasApply;
        this.refreshAsset();
        this.refreshDot();
        // showMembers adds to the boxes without emptying them, so a second call on the same view
        // puts more figures beside the first ones.
        showMembers(members, this.groupMain, this.groupExtra);
    }

    refreshAsset(): void {
        this.txtGold.text = goldText();
        this.txtMoney.text = String(GoodProxy.instance.getNum(Good.INGOT));
    }

    refreshDot(): void {
        // The donation sign stays on until the counter's row is finished.
        this.imgTipDonate.visible = !MarkProxy.instance.row(Counter.UNION_DONATIONS).isFinish;
        this.imgTipTask.visible = UnionTaskProxy.instance.hasDot;
    }
}
