/*
 * Shows the player's chosen bird facing the wild one, along with the tries left and the possible
 * rewards. refresh is the single entry for repainting: it first checks that the chosen bird is
 * still usable, then draws both sides. BirdEnterPanel sets friendVO and must call refresh for the
 * change to be seen.
 */
import { CommonText } from "../../config/CommonText";
import { Counter } from "../../config/ids/Counter";
import { Drop } from "../../config/ids/Reward";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { BirdProxy } from "../../model/bird/BirdProxy";
import type { BirdVO } from "../../model/bird/BirdVO";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { DropGroup } from "../../ui/items/DropGroup";
import { healthOf, showBird, writeInQuality } from "./showBird";

export class BirdEnterUI extends LayoutEUI {
    declare readonly btnChoose: Button;
    declare readonly btnEnter: Image;
    declare readonly txtNum: Label;
    declare readonly imgHP: Image;
    declare readonly txtName0: Label;
    declare readonly txtHP: Label;
    declare readonly txtName1: Label;
    /**
     * Null means that no bird is chosen; refresh can set it back to null by itself.
     */
    friendVO: BirdVO | null = null;
    protected override _scaleable = false;
    private readonly btnFriend = new MovieClip();
    private readonly btnEnemy = new MovieClip();

    constructor() {
        super("BIRD_ENTER_UI");
        new DropGroup(5, 210, 80, 88, 1, true, this).show(row("drop", Drop.BIRD_FIGHT));
        this.btnFriend.label = "btnFriend";
        this.btnFriend.position.set(106, 175);
        this.btnEnemy.label = "btnEnemy";
        this.btnEnemy.position.set(747, 175);
        this.addChild(this.btnFriend, this.btnEnemy);
        // BirdEnterPanel does not test for either bird by name, so a tap on one of them lands in
        // its last branch and opens the comparison.
        this.initDisplayTouch([this.btnFriend, this.btnEnemy, this.btnEnter]);
        this.initBtnTouch([this.btnChoose]);
    }

    refresh(): void {
        this.txtNum.textFlow = Lang.load(CommonText.TRIES_LEFT, null, MarkProxy.instance.row(Counter.BIRD_FIGHTS).leftNum);
        // The bird may have left the list since it was chosen, for instance by being cooked, or
        // have no health left. Clearing it here hides its side of the view and makes checkFight
        // ask for another.
        if (this.friendVO && (!BirdProxy.instance.list.includes(this.friendVO) || this.friendVO.curHP.v <= 0)) this.friendVO = null;
        this.showFriend(this.friendVO);
        const { baseInfo, quality } = BirdProxy.instance.enemyVO;
        writeInQuality(this.txtName1, quality.v, baseInfo.name);
        showBird(this.btnEnemy, baseInfo);
        // A negative scale mirrors the wild bird, so that it is turned the opposite way from an
        // unmirrored one.
        this.btnEnemy.scale.x = -1;
    }

    private showFriend(bird: BirdVO | null): void {
        // All parts of the player's side switch together, so nothing of a former bird is left when
        // there is none.
        for (const part of [this.imgHP, this.txtName0, this.txtHP, this.btnFriend]) part.visible = !!bird;
        // Stopped before the early return, so that the hidden clip does not go on playing.
        this.btnFriend.stop();
        if (!bird) return;
        // The share of health is used directly as the bar's width: 0.25 draws a quarter of it.
        this.imgHP.scale.x = bird.hpPer;
        this.txtHP.text = healthOf(bird);
        writeInQuality(this.txtName0, bird.quality.v, bird.baseInfo.name);
        showBird(this.btnFriend, bird.baseInfo);
    }
}
