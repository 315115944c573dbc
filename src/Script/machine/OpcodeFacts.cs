using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Facts about instructions that only the assembler and listings need.</summary>
internal static class OpcodeFacts
{
    private static readonly HashSet<int> Setters =
    [
        set1, set2, getAndSet2, getAndSet3, getAndSetN, getcAndSet2, getcAndSet3, getcAndSetN, getFieldAndSet2, getFieldAndSet3,
        getFieldAndSet4, getFieldAndSetN, addAndSet2, addAndSet3, addAndSetN, subAndSet2, subAndSet3, mulAndSet2, mulAndSet3, divAndSet2,
        divAndSet3, modAndSet2, modAndSet3, revAndSet1, revAndSet2, createObjectAndSet1, createObjectAndSetN, createArrayAndSet1,
        createArrayAndSetN, createVectorAndSet3, createVectorAndSetN, for3, synfor3, fors1, synfors1,
    ];

    private static readonly HashSet<int> FirstIsSlot =
    [
        .. Setters, set3, setN, getv1, get2, get3, getN, getMem1, addv1, subv1, mulv1, divv1, modv1, selfAdd1, selfSub1, selfMul1, selfDiv1,
        selfMod1, selfAdd2, selfSub2, selfMul2, selfDiv2, selfMod2, selfAddN, selfSubN, selfMulN, selfDivN, selfModN, inc1, dec1, incN,
        decN, endFor0, endLoop0, ltForBreak2, leForBreak2, gtForBreak2, geForBreak2, eqForBreak2, neqForBreak2, try3, try4,
    ];

    // Their operands are simple values, which don't need to be released.
    private static readonly HashSet<int> Simple =
    [
        intDiv1, intDiv2, sub2, mul2, div2, mod2, parseInt1, parseNumber1, b_xor1, b_xor2, b_right1, b_right2, b_left1, b_left2, b_and1,
        b_and2, b_or1, b_or2, lt1, lt2, gt1, gt2, le1, le2, ge1, ge2, subAndSet2, subAndSet3, mulAndSet2, mulAndSet3, divAndSet2,
        divAndSet3, modAndSet2, modAndSet3, randomFloat1, randomFloat2, randomInt1, randomInt2, sqrt1, max1, max2, min1, min2, pow1, pow2,
        floor1, ceil1, round1, getc1, getc2, getcN, iflt1, iflt2, ifgt1, ifgt2, ifge1, ifge2, ifle1, ifle2,
    ];

    /// <summary>Whether the instruction stores its result in the variable that its first operand names.</summary>
    public static bool IsSetter(int code) => Setters.Contains(code);

    /// <summary>Whether an operand names a variable instead of standing for its value.</summary>
    public static bool IsSlot(int code, int position) => code == msetN ? position % 2 == 0 : position == 0 && FirstIsSlot.Contains(code);

    public static bool IsSimple(int code) => Simple.Contains(code);

    /// <summary>Whether the instruction only prepares an operand of a later one.</summary>
    public static bool IsHelper(int code) => code is setToParam1 or setToParam2 or processRecParam2 or processRecParam3 or calculateParam3 or calculateParam4;
}
