/** A point or a vector; immutable, so that it can be shared. */
export class Vector2D {
    /**
     * One shared object serves as the start value of many fields; this works because operations
     * return new vectors instead of changing it.
     */
    static readonly ZERO = new Vector2D(0, 0);

    constructor(
        readonly x = 0,
        readonly y = 0,
    ) {}

    plus(other: Vector2D): Vector2D {
        return new Vector2D(this.x + other.x, this.y + other.y);
    }

    minus(other: Vector2D): Vector2D {
        return new Vector2D(this.x - other.x, this.y - other.y);
    }

    /** The dot product. */
    multiply(other: Vector2D): number {
        return this.x * other.x + this.y * other.y;
    }

    scale(factor: number): Vector2D {
        return new Vector2D(this.x * factor, this.y * factor);
    }

    /**
     * Needs a length above 0: for the zero vector 1 / 0 is Infinity, and 0 * Infinity makes both
     * parts NaN.
     */
    normalize(): Vector2D {
        return this.scale(1 / this.abs());
    }

    absSq(): number {
        return this.multiply(this);
    }

    abs(): number {
        return Math.sqrt(this.absSq());
    }

    clone(): Vector2D {
        return new Vector2D(this.x, this.y);
    }
}
