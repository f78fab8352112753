/*
 * Draws a unit from its owner's state: a status picks a clip, and each update copies the owner's
 * location to the container and its shadow. Body and attachments sit in `main`, while the shadow
 * and health bar lie in layers of their own and are moved, hidden and destroyed separately.
 * `initilize` must follow the constructor before anything that needs the skin or the owner. Bar,
 * ring and side containers are made on first use.
 */
import { Container, Sprite, Texture } from "pixi.js";
import type { SkinInforVO } from "../../config/hero/SkinInforVO";
import { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { AssetDict } from "../../core/load/AssetDict";
import { FashionLoader } from "../../core/load/FashionLoader";
import { BaseSprite } from "../../core/panel/BaseSprite";
import type { ClipFactory } from "../../engine/ClipFactory";
import { Image } from "../../engine/Image";
import { Resources } from "../../engine/Resources";
import { Tween } from "../../engine/Tween";
import { BuffEffect } from "../../skill/buff/BuffEffect";
import { HurtEffect } from "../../ui/effects/HurtEffect";
import { BattleManager } from "../BattleManager";
import { ConstRole, type RoleStatus } from "../ConstRole";
import type { BattleVO } from "../vo/BattleVO";
import type { BaseRole } from "./BaseRole";
import { HeadBar } from "./HeadBar";

/** How a unit looks: its body, what hangs on it and the health over its head. */
export class BaseRoleView {
    /** False: no victory clip. */
    open_win = true;
    /** Container sorted by y among the other units. */
    readonly main = new BaseSprite();
    readonly body = new MovieClipSeq();
    /** Stays on the ground when the body jumps or falls; ours have a green rim. */
    readonly shadow = new Sprite();
    readonly hurtEffect = new HurtEffect(5, this.body);
    _skinInfo!: SkinInforVO;
    protected _owner!: BaseRole;
    /**
     * Null while the look has not arrived; clips are then shown as null until `loadComplete` fills
     * it.
     */
    protected factory: ClipFactory | null = null;
    /** Name of the clip that loops; empty while another plays once. */
    private clipName = "";
    /**
     * Matches no camp, so the first update sets the texture.
     */
    private shadowCamp = -1;
    protected marks: readonly number[] = [];
    private loader: FashionLoader | null = null;
    private bar: HeadBar | null = null;
    private back: Container | null = null;
    private front: Container | null = null;
    private mark: Image | null = null;

    constructor() {
        this.layout();
    }

    /** The costume has arrived. */
    loadComplete(skinID: number): void {
        this.factory = AssetDict.getRoleFac(skinID);
        const status = this._owner.curStatus;
        // Forgets the playing clip; otherwise a loop of the same name would count as running and
        // the new costume would not appear.
        this.clipName = "";
        this.changeAnimation(status || ConstRole.AI_IDLE);
    }

    protected layout(): void {
        // Far off the field until the first update moves it to the owner's location.
        this.main.position.set(-999, -999);
        this.main.addChild(this.body);
        this.shadow.anchor.set(0.5);
        const { layer } = BattleManager.instance;
        layer.shadows.addChild(this.shadow);
        layer.obj.addChild(this.main);
    }

    initilize(vo: BattleVO): void {
        const { skinID } = vo.baseInfo;
        this._owner = vo.owner!;
        this._skinInfo = vo.skinInfo;
        this.marks = [vo.skinInfo.frame];
        this.factory = AssetDict.getRoleFac(skinID);
        // Only the height is set here; the width follows with the direction, in the `scale`
        // setter.
        this.body.scale.y = vo.skinInfo.scale;
        // A unit 80 wide gets 1.4 * 80 / 64 = 1.75, so the shadow grows with the body.
        this.shadow.scale.set((1.4 * vo.skinInfo.width) / SHADOW_WIDTH);
        // The basic look serves until then if it is there; loading starts when it is missing or
        // when the unit wears another skin.
        if (!this.factory || skinID !== vo.skinInfo.id) {
            this.loader = new FashionLoader(this.loadComplete, this);
            this.loader.load(vo.skinInfo.id);
        }
        this.changeAnimation(ConstRole.AI_IDLE);
    }

    changeAnimation(status: RoleStatus): void {
        switch (status) {
            case ConstRole.AI_IDLE:
            case ConstRole.AI_STAND:
            case ConstRole.AI_VOID:
                this.showAnimation(CLIPS.stand[this.index]);
                break;
            case ConstRole.AI_OUT:
            case ConstRole.AI_TRACK:
            case ConstRole.AI_PATROL:
            case ConstRole.AI_LOOKAT:
            case ConstRole.AI_BACK:
            case ConstRole.AI_ESCAPE:
            case ConstRole.AI_TD_PATH:
                this.showAnimation(CLIPS.move[this.index]);
                break;
            case ConstRole.AI_ATTACK:
                this.changeAttack();
                break;
            case ConstRole.AI_DEAD:
                // Played once, so that the clip reaches an end and the owner can start the fade.
                this.showAnimation(CLIPS.dead[this.index], false);
                this.bar?.hide();
                break;
            case ConstRole.AI_WIN:
                this.showAnimation((this.open_win ? CLIPS.win : CLIPS.stand)[this.index]);
                this.bar?.hide();
                break;
            case ConstRole.AI_ANIMAL:
                // The animal is not one of the named clips, so the name is cleared and the next
                // loop is sure to start.
                this.clipName = "";
                this.body.setSquences(AssetDict.getAni(this._owner.buff.animal));
                break;
        }
    }

    /** A looping clip that is already playing is not restarted. */
    showAnimation(name: string, repeat = true, frames: readonly number[] | null = null, speed = 1): void {
        if (repeat && name === this.clipName) return;
        // A clip played once leaves no name, so it can be started again and any loop may follow
        // it.
        this.clipName = repeat ? name : "";
        this.body.setSquences(this.factory?.clip(name) ?? null, repeat, frames, speed);
    }

    protected changeAttack(): void {
        // The attack still runs its course, but with the stand clip and no marked frames: no blow
        // lands, and the clip's end still leads to the next status.
        if (this._owner.buff.hasEffect(BuffEffect.NO_ATK)) this.showAnimation(CLIPS.stand[this.index], false);
        else this.showAnimation(CLIPS.attack[this.index], false, this.marks, 0.01 * this._owner.vo.curROF.v);
    }

    /** Loops the attack clip to show work, with or without its events at marked frames. */
    protected showWork(marked: boolean): void {
        this.showAnimation(CLIPS.attack[this.index], true, marked ? this.marks : null);
    }

    update(): void {
        this.body.update();
        // Reads the field and not `headBar`, which would make a bar for every unit.
        const { bar } = this;
        if (bar) {
            this.updateBarPosY();
            bar.x = this.x;
            bar.timer.update();
        }
        this.hurtEffect.update();
        this.main.position.copyFrom(this._owner.location);
        this.updateShadow();
    }

    private updateShadow(): void {
        const { shadow, body, main } = this;
        shadow.position.copyFrom(main.position);
        // The shadow is not a child of `main`, so it has to take over visibility and alpha by
        // hand: 0.5 on both gives 0.25.
        shadow.visible = body.visible && main.visible;
        shadow.alpha = body.alpha * main.alpha;
        const { camp } = this._owner;
        // The texture is looked up only when the unit has changed sides.
        if (camp === this.shadowCamp) return;
        this.shadowCamp = camp;
        shadow.texture = Resources.getRes<Texture>(SHADOWS[camp]) ?? Texture.EMPTY;
    }

    protected updateBarPosY(): void {
        this.headBar.y = this.y - this.height;
    }

    /** Shows or hides the effects and the health bar around the body, and removes its filters. */
    setExtraVisible(visible: boolean): void {
        if (this.body.filters?.length) this.body.filters = [];
        this.hurtEffect.grey = 0;
        // Only what already exists is touched, so hiding does not create anything.
        for (const extra of [this.front, this.back, this.bar]) if (extra) extra.visible = visible;
        // Alpha is restored only on showing; hiding leaves it as it is.
        if (visible) this.body.alpha = 1;
    }

    /** Index of the clip set: soldiers have one for each camp's colour. */
    get index(): number {
        // The result indexes pairs of clip names, so a skin with two colours needs a camp of 0 or
        // 1.
        return this._skinInfo.hasRed ? this._owner.camp : 0;
    }

    /** 1 faces right, -1 left. */
    get scale(): number {
        return this.body.scale.x < 0 ? -1 : 1;
    }
    set scale(direction: number) {
        // Takes a direction and adds the skin's size: -1 with a skin scale of 1.2 stores -1.2, and
        // the getter gives back -1.
        this.body.scale.x = direction * this._skinInfo.scale;
    }

    /** Made when it is first needed, as all that most units never show. */
    get headBar(): HeadBar {
        if (!this.bar) {
            // Stored before `updateBarPosY` is called, since that method reads `headBar` again and
            // would otherwise never end.
            this.bar = new HeadBar();
            this.bar.initWidth(this.width);
            this.bar.initBarSkin(this._owner.camp);
            BattleManager.instance.layer.bars.addChild(this.bar);
            this.updateBarPosY();
            this.bar.x = this.x;
        }
        return this.bar;
    }

    get backContainer(): Container {
        // Index 0 puts it behind the body.
        this.back ??= this.main.addChildAt(new Container(), 0);
        return this.back;
    }

    get frontContainer(): Container {
        this.front ??= this.main.addChild(new Container());
        return this.front;
    }

    /** The ring under a unit that a skill would reach. */
    get selectTip(): Image {
        if (!this.mark) {
            this.mark = new Image("TARGET_SELECT_TIP_png");
            this.mark.anchor.set(0.5);
            // Hidden at first, so asking for the ring does not show it.
            this.mark.visible = false;
            this.backContainer.addChild(this.mark);
        }
        return this.mark;
    }

    /** Height including the health bar over the head. */
    get viewHeight(): number {
        // Asking for this makes the health bar if the unit has none yet.
        return this.height + this.headBar.height;
    }

    get x(): number {
        // The place as last drawn, which trails the owner's location until the next update.
        return this.main.x;
    }
    get y(): number {
        return this.main.y;
    }
    get width(): number {
        return this._skinInfo.width;
    }
    get height(): number {
        return this._skinInfo.height;
    }

    destroy(): void {
        // Comes first, so that no tween goes on changing a destroyed body.
        Tween.removeTweens(this.body);
        this.main.destroy();
        // Shadow and bar are not in `main` and would stay on the field without their own calls.
        this.shadow.destroy();
        this.bar?.destroy();
        this.loader?.destroy();
        this.hurtEffect.destroy();
        this.factory = null;
    }
}

/** By camp. */
const SHADOWS = ["BATTLE_SHADOW0_png", "BATTLE_SHADOW1_png"];
const SHADOW_WIDTH = 64;

/** The names of the clips, by the set of colours. */
const CLIPS = {
    stand: ["stand0", "stand1"],
    move: ["move0", "move1"],
    attack: ["attack0", "attack1"],
    dead: ["dead0", "dead1"],
    win: ["win0", "win1"],
};
