export interface ChannelInforVORow {
    /** 0 is the plain web build; 100 and 200 have title screens of their own. */
    id: number;
    /** Pages, opened in the browser. */
    url_agreement?: string;
    url_privacy?: string;
    /** Where a new version of the game is downloaded. */
    gamepage?: string;
    /** Customer service. */
    url_qq?: string;
    /** How to reach customer service, where the channel allows no page for it. */
    contact?: string;
}

/** A channel that publishes the game. */
export class ChannelInforVO {
    readonly id: number;
    readonly url_agreement: string;
    readonly url_privacy: string;
    readonly url_gamepage: string;
    readonly url_qq: string;
    readonly contact: string;

    constructor(row: ChannelInforVORow) {
        this.id = row.id;
        this.url_agreement = row.url_agreement ?? "";
        this.url_privacy = row.url_privacy ?? "";
        this.url_gamepage = row.gamepage ?? "";
        this.url_qq = row.url_qq ?? "";
        this.contact = row.contact ?? "";
    }
}
