/*
 * Lays out the title screen and shows what the shared cache holds: server, agreement and account.
 * The constructor adds leaves, scenery and links to the platform's skin and starts their loops.
 * After that TitlePanel drives it: taps arrive there by name, and it calls the refresh methods
 * whenever the cache has changed.
 */
import { Lang } from "../config/Lang";
import { ConstData } from "../core/ConstData";
import { AssetDict } from "../core/load/AssetDict";
import { LayoutEUI } from "../core/panel/LayoutEUI";
import { Box } from "../engine/Box";
import { Ease } from "../engine/Ease";
import type { Image } from "../engine/Image";
import { Ink, OUTLINE } from "../engine/inks";
import { Label } from "../engine/Label";
import { place } from "../engine/Place";
import { tapOnce } from "../engine/SecondTap";
import { Tween } from "../engine/Tween";
import { StoreProxy } from "../net/store/StoreProxy";
import { platform } from "../platform/platform";
import { ServerProxy } from "../platform/ServerProxy";
import { LoginText } from "./LoginText";
import { TitleScenery } from "./TitleScenery";

export class TitleUI extends LayoutEUI {
    declare readonly btnEnter: Box;
    declare readonly btnServer: Box;
    declare readonly btnAge: Image;
    declare readonly btnAgree: Box;
    declare readonly btnNotice: Image;
    declare readonly btnAccount: Box;
    declare readonly txtServerID: Label;
    declare readonly txtServerName: Label;
    /** Who is logged in. */
    declare readonly txtAccount: Label;
    declare readonly imgTip: Image;
    declare readonly txtTip: Label;
    declare readonly txtVersion: Label;
    declare readonly imgRole: Image;
    declare readonly groupScene: Box;
    declare readonly groupMain: Box;
    /**
     * The order matters: the index names the tap, and TitlePanel uses it to pick the address.
     */
    private readonly links = [LoginText.USER_AGREEMENT, LoginText.PRIVACY_POLICY].map(
        id => new Label(Lang.load(id), { size: 14, colour: Ink.blue, outline: OUTLINE }),
    );

    constructor() {
        // The platform chooses the skin, so each skin must contain the parts declared above.
        super(platform.skinTitle, true);
        const back = new Box();
        this.addChildAt(back, 1);
        place(back, { centerX: 0, top: 0 });
        // One swarm goes into the new box near the bottom of the stack, the other into groupMain,
        // so the leaves get depth.
        for (const [name, group] of [["PARTICLE_LEAVE_BACK", back] as const, ["PARTICLE_LEAVE_FRONT", this.groupMain] as const]) {
            const leaves = AssetDict.createParticle(name);
            group.addChild(leaves);
            leaves.start();
        }
        this.groupScene.addChild(new TitleScenery());
        TitleScenery.addGlints(this.groupMain);
        // The version is kept in hundredths: 205 is shown as "Ver.2.05".
        this.txtVersion.text = `Ver.${(ConstData.VER_CLIENT / 100).toFixed(2)}`;
        // With fewer than two servers there is nothing to choose.
        this.btnServer.visible = ServerProxy.instance.supportList.length >= 2;
        // Both targets are worked out before the tween moves the image, so a picture at y 300
        // floats to 280 and back to exactly 300.
        Tween.get(this.imgRole, { loop: true })
            .to({ y: this.imgRole.y - 20 }, 2000, Ease.sineInOut)
            .to({ y: this.imgRole.y }, 2000, Ease.sineInOut);
        for (const [i, link] of this.links.entries()) {
            link.label = `showPolicy${i}`;
            // Taller than the 14 px text, which gives the finger more room; the text stays in the
            // middle.
            link.height = 34;
            link.verticalAlign = "middle";
            // The same parent as the tip, so `showPolicies` can reckon both in the same
            // coordinates.
            this.txtTip.parent!.addChild(link);
        }
        const { btnEnter, btnServer, btnAge, btnAgree, btnNotice, btnAccount } = this;
        this.initDisplayTouch([btnEnter, btnServer, btnAge, btnAgree, btnNotice, btnAccount, ...this.links]);
        tapOnce(btnAgree);
    }

    /** Shows a text, followed by links to the agreement and the privacy policy. */
    showPolicies(words: string): void {
        this.txtTip.text = words;
        // Takes the width of the text, not of the label, so the links follow the words closely.
        // With x 100, text 80 wide and a first link 60 wide, they stand at 180 and 240.
        let x = this.txtTip.x + this.txtTip.textWidth;
        for (const link of this.links) {
            // Centres the link on the tip: a tip at y 500 and 20 high puts a link 34 high at 493.
            link.position.set(x, this.txtTip.y + (this.txtTip.height - link.height) / 2);
            x += link.width;
        }
    }

    refreshServer(): void {
        const { serverid, serverInfo } = StoreProxy.instance.cache;
        this.txtServerID.text = Lang.load(LoginText.SERVER, null, serverid);
        // An unknown server leaves the name empty, while its id is still shown.
        this.txtServerName.text = serverInfo?.name ?? "";
    }

    showAccount(name: string): void {
        this.txtAccount.text = name;
        this.btnAccount.visible = name !== "";
    }

    refreshTip(): void {
        this.imgTip.visible = StoreProxy.instance.cache.agree >= 1;
    }
}
