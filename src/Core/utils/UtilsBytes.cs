namespace QV.Core.Utils;

/// <summary>Flags in a number.</summary>
public static class UtilsBytes
{
    /// <summary>Whether all bits of the mask are set; an empty mask asks for an empty value.</summary>
    public static bool CheckBytes(int iDstVale, int iCheckByte) => iCheckByte == 0 ? iDstVale == 0 : (iDstVale & iCheckByte) == iCheckByte;

    /// <summary>Sets or clears the mask's bits; clearing with an empty mask clears everything.</summary>
    public static int SetBytes(int iDstVale, int iBytesValue, bool iOnOrOff) =>
        iOnOrOff ? iDstVale | iBytesValue : iBytesValue == 0 ? 0 : iDstVale & ~iBytesValue;
}
