/*
 * Builds the sea as layers in one container and shows the state of the voyage beside it. The VO
 * fetched here is shared with all cells and read by the panel. After construction the objects stay
 * the same: initilize() only brings counter, cells and auto switch up to date, and each of these
 * can also be redrawn alone.
 */
import { Dungeon } from "../../config/ids/Dungeon";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { MovieClip } from "../../engine/MovieClip";
import { tapOnce } from "../../engine/SecondTap";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { HelpTip } from "../../ui/tips/HelpTip";
import { LobbyText } from "../LobbyText";
import { SIZE, seaClip } from "./seaClip";
import { YhtxGameItem } from "./YhtxGameItem";

/**
 * Positions of the water clips within groupTile, as x and y.
 */
const WATER = [
    [757, 54],
    [2, 440],
];

export class YhtxGameUI extends LayoutEUI {
    declare readonly groupTile: Box;
    declare readonly btnClose: Image;
    declare readonly btnMove: Button;
    declare readonly btnAuto: Box;
    declare readonly imgAuto: Image;
    declare readonly btnAdd: Image;
    declare readonly btnHelp: Image;
    declare readonly txtLeft: Label;
    declare readonly txtTip: Label;
    readonly vo = FubenProxy.instance.getVO(Dungeon.YHTX);
    /** By the index of their cells. */
    readonly list: YhtxGameItem[];
    readonly ship: MovieClip;

    constructor() {
        super("YHTX_GAME_UI", true);
        HelpTip.create(this.btnHelp, this.vo.baseInfo.des);
        // The order of adding is the order of drawing: water at the bottom, then the cells, and
        // the ship on top.
        for (const [x, y] of WATER) this.groupTile.addChild(seaClip("water")).position.set(x, y);
        // Position in the array and index of the cell agree, so list[i] is cell i, from 0 to 48
        // with SIZE 7.
        this.list = Array.from({ length: SIZE * SIZE }, (_, i) => this.groupTile.addChild(new YhtxGameItem(i, this.vo)));
        this.ship = this.groupTile.addChild(seaClip("ship"));
        // Lets a touch pass through the ship to the cell beneath it, whose tip would otherwise be
        // blocked.
        this.ship.eventMode = "none";
        this.initDisplayTouch([this.btnClose, this.btnMove, this.btnAuto, this.btnAdd]);
        tapOnce(this.btnAuto);
    }

    initilize(): void {
        this.showNum();
        this.showList();
        this.showAuto();
    }

    /**
     * The text comes from the status of the VO, colour and greying from the bare count: at 0 the
     * label turns to the accent colour and the move button grey.
     */
    showNum(): void {
        const left = this.vo.curNum.v;
        this.txtLeft.text = `${Lang.load(LobbyText.VOYAGE_LEFT)}\n${this.vo.status}`;
        this.txtLeft.textColor = left <= 0 ? Ink.accent : Ink.good;
        FilterUtils.gray(this.btnMove, left <= 0);
    }

    showList(): void {
        for (const tile of this.list) tile.refresh();
    }

    showAuto(): void {
        this.imgAuto.source = this.vo.auto ? "RADIO_SWITCH1_png" : "RADIO_SWITCH0_png";
    }

    /** The buttons are hidden while the ship is moving. */
    setMoveVisible(shown: boolean): void {
        // Button and hint take turns: exactly one of them is visible at a time.
        this.btnMove.visible = shown;
        this.txtTip.visible = !shown;
        MethodUtils.imgEnabled(this.btnAdd, shown);
    }

    override destroy(): void {
        MethodUtils.removeAllChildren(this.groupTile);
        super.destroy();
    }
}
