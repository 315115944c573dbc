using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.Encryption.Protocol;

namespace QV.Core.Utils;

public static partial class UtilsToken
{
    /// <summary>The metadata of a token.</summary>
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

        public static TokenPayload Create(string? secretKey, TokenAlgorithms algorithms, string? tag) =>
            new() { secretKey = secretKey, algorithms = algorithms, tag = tag };

        public override void Clear()
        {
            base.Clear();
            secretKey = tag = null;
            algorithms = TokenAlgorithms.Hs256;
            createTime = 0;
        }

        protected override void CopyValues(IJsonData data, bool import)
        {
            if (data is not TokenPayload other)
                return;
            secretKey = UpdateValue(secretKey, other.secretKey, import);
            algorithms = UpdateValue(algorithms, other.algorithms, import);
            createTime = UpdateValue(createTime, other.createTime, import);
            tag = UpdateValue(tag, other.tag, import);
        }
    }
}
