using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.Encryption.Protocol;

namespace QV.Core.Utils;

public static partial class UtilsToken
{
    /// <summary>What a token says about itself.</summary>
    public sealed class TokenPayload : JsonData<TokenPayload>
    {
        public string? secretKey;
        public TokenAlgorithms algorithms;
        public long createTime = UtilsTime.GetCurDateTimeTicks();
        public string? tag;

        public string? SecretKey => secretKey;
        public TokenAlgorithms Algorithms => algorithms;
        public long CreateTimeTicks => createTime;
        public string? Tag => tag;

        public override bool Valid => createTime > 0;

        public static TokenPayload Create(string? iSecretKey, TokenAlgorithms iAlgorithms, string? iTag) =>
            new() { secretKey = iSecretKey, algorithms = iAlgorithms, tag = iTag };

        public override void Clear()
        {
            base.Clear();
            secretKey = tag = null;
            algorithms = TokenAlgorithms.Hs256;
            createTime = 0;
        }

        public override bool ApplyData(IJsonData? iData, bool iImport)
        {
            if (iData is not { Valid: true })
                return false;
            base.ApplyData(iData, iImport);
            if (iData is TokenPayload other)
            {
                secretKey = UpdateValue(secretKey, other.secretKey, iImport);
                algorithms = UpdateValue(algorithms, other.algorithms, iImport);
                createTime = UpdateValue(createTime, other.createTime, iImport);
                tag = UpdateValue(tag, other.tag, iImport);
            }
            return Dirty;
        }
    }
}
