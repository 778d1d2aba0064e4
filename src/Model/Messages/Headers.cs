using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using Vantor;
using Vantor.Model;

/// <summary>
/// Several answers in one, taken in their order. It stands outside of all namespaces because its name is its id.
/// </summary>
#pragma warning disable CA1050
public sealed class CommonResponse : ResponseHeader
#pragma warning restore CA1050
{
    [JsonConverter(typeof(AnswerListConverter))] public List<ResponseHeader> responseList { get; set; } = [];

    public void Add(ResponseHeader answer) => responseList.Add(answer);

    /// <summary>Writes each answer whole; reads them as headers, to be filled one by one.</summary>
    private sealed class AnswerListConverter : JsonConverter<List<ResponseHeader>>
    {
        public override List<ResponseHeader> Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            JsonSerializer.Deserialize<ResponseHeader[]>(ref reader, options) is { } answers ? [.. answers] : [];

        public override void Write(Utf8JsonWriter writer, List<ResponseHeader> answers, JsonSerializerOptions options)
        {
            writer.WriteStartArray();
            foreach (var answer in answers) JsonSerializer.Serialize(writer, answer, answer.GetType(), options);
            writer.WriteEndArray();
        }
    }
}

namespace Vantor
{
    /// <summary>What every request to the server begins with. A request is named by its class.</summary>
    public abstract class RequestHeader
    {
        /// <summary>The HTTP header that says with which version of the tables the player asks.</summary>
        public const string TablesHeader = "x-table-version";

        protected RequestHeader() => Id = GetType().FullName!;

        public string Id { get; set; }
        /// <summary>
        /// Another for each request. One that is sent again keeps its key, and gets the answer that was lost instead of
        /// doing the deed twice.
        /// </summary>
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] public string? RequestKey { get; set; }
        /// <summary>Written beside the request's own members.</summary>
        [JsonExtensionData] public JsonObject? ExtensionData { get; set; }
    }

    /// <summary>
    /// What every answer begins with; read by itself, it keeps the rest of the answer until the class is known.
    /// </summary>
    public class ResponseHeader
    {
        /// <summary>The <see cref="ErrorMessage"/> of a DataError that the player can mend.</summary>
        public const string DiskFull = "the disk is full";

        public ResponseHeader() => Id = GetType().FullName!;

        public string Id { get; set; }
        [JsonConverter(typeof(JsonEnumNameConverter<ProtocolEnum.ResultCode>))]
        public ProtocolEnum.ResultCode ResultCode { get; set; } = ProtocolEnum.ResultCode.Success;
        public string? ErrorMessage { get; set; }
        [JsonExtensionData] public JsonObject? ExtensionData { get; set; }
    }

    /// <summary>
    /// On a request: the screen is locked when it is sent. On an answer: the lock is lifted when it was handled.
    /// </summary>
    [AttributeUsage(AttributeTargets.Class, Inherited = false)]
    public sealed class LockPacketAttribute : Attribute
    {
        public static bool IsOn(object? message) =>
            message != null && message.GetType().IsDefined(typeof(LockPacketAttribute), inherit: false);
    }
}
