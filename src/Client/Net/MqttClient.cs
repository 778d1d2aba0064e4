/*
 * Keeps an MQTT connection alive for the game and passes on what arrives. Connect registers the
 * handler and starts StayConnected, a loop that has Open connect and subscribe on a worker, waits
 * for a loss, pauses and tries again. Topics is shared between them: Open subscribes what it holds
 * at that moment, and Subscribe replaces it at once, connected or not. Messages are posted to the
 * world, where Tell raises Received.
 */
using System.Buffers;
using System.Collections;
using System.Text;
using MQTTnet;
using MQTTnet.Protocol;

namespace Vantor.Client;

/// <summary>
/// One connection to the broker. It comes back by itself after a loss, and hands over messages on the game's thread
/// in their order.
/// </summary>
public sealed class MqttClient : Component
{
    private const int TlsPort = 8883;

    private readonly IMqttClient _connection = new MqttClientFactory().CreateMqttClient();

    /// <summary>Seconds to the next attempt; each failure doubles them.</summary>
    public float retryTime = 1, retryMaxTime = 10;
    public string[] Topics { get; private set; } = [];
    /// <summary>Connected, with all topics subscribed.</summary>
    public bool IsListening { get; private set; }
    public Action<string, string>? Received;
    /// <summary>The connection is there again after a failure or a loss.</summary>
    public Action? Reconnected;

    /// <summary>
    /// To be called once per component: each call adds another handler and another loop. Topics is
    /// set before the loop starts, since Open reads it.
    /// </summary>
    public void Connect(MqttInfo broker, string[] topics)
    {
        var world = World;
        Topics = topics;
        _connection.ApplicationMessageReceivedAsync += received =>
        {
            var message = received.ApplicationMessage;
            var text = Encoding.UTF8.GetString(message.Payload);
            world.Post(() => Tell(message.Topic, text));
            return Task.CompletedTask;
        };
        Run(StayConnected(broker));
    }

    private void Tell(string topic, string text)
    {
        // A message posted before the destruction can have its turn after it.
        if (!IsDestroyed) Received?.Invoke(topic, text);
    }

    /// <summary>Listens to these topics instead of those before.</summary>
    public void Subscribe(string[] topics)
    {
        // From [a, b] to [b, c], a is left and c joined, while b keeps its subscription. Both are
        // worked out before Topics is replaced. Without a connection nothing is sent; the next
        // Open subscribes the new set.
        var left = Topics.Except(topics).ToArray();
        var joined = topics.Except(Topics).ToArray();
        Topics = topics;
        if (left.Length + joined.Length > 0 && _connection.IsConnected) Run(Change());

        IEnumerator Change()
        {
            if (joined.Length > 0) yield return SubscribeTopics(joined);
            if (left.Length > 0) yield return UnsubscribeTopics(left);
        }
    }

    private IEnumerator StayConnected(MqttInfo broker)
    {
        bool isRetry = false;
        while (true)
        {
            var attempt = Task.Run(() => Open(broker));
            yield return Wait.Until(() => attempt.IsCompleted);
            if (attempt.IsCompletedSuccessfully)
            {
                retryTime = 1;
                IsListening = true;
                if (isRetry) Reconnected?.Invoke();
                yield return Wait.Until(() => !_connection.IsConnected);
                IsListening = false;
            }

            // With the starting values, a broker that stays away is tried again after 2, 4, 8 and
            // then every 10 seconds. A success sets retryTime back to 1, so the first pause after
            // a loss is 2.
            retryTime = Math.Min(retryTime * 2, retryMaxTime);
            var why = attempt.IsFaulted ? ": " + attempt.Exception.GetBaseException().Message : "";
            Log.Warning($"no broker{why}. Next attempt in {retryTime} s");
            yield return Wait.Seconds(retryTime);
            isRetry = true;
        }
    }

    private async Task Open(MqttInfo broker)
    {
        var options = new MqttClientOptionsBuilder()
            .WithTcpServer(broker.host, broker.port)
            .WithCredentials(broker.username, broker.password)
            .WithClientId(Guid.NewGuid().ToString());
        if (broker.port == TlsPort) options.WithTlsOptions(tls => tls.UseTls());

        var answer = await _connection.ConnectAsync(options.Build());
        bool isAccepted = answer.ResultCode == MqttClientConnectResultCode.Success;
        if (!isAccepted) throw new IOException($"the broker refused: {answer.ResultCode}");

        // Part of the attempt, so IsListening turns true only after the subscription is through.
        await SubscribeTopics(Topics);
    }

    private Task SubscribeTopics(string[] topics)
    {
        var options = new MqttClientSubscribeOptionsBuilder();
        foreach (var topic in topics)
        {
            Log.Info("Mqtt SubscribeTopic " + MqttTopics.ForLog(topic));
            // At least once means that the broker may deliver a message twice, so receivers must
            // bear repeats.
            options.WithTopicFilter(topic, MqttQualityOfServiceLevel.AtLeastOnce);
        }
        return _connection.SubscribeAsync(options.Build());
    }

    private Task UnsubscribeTopics(string[] topics)
    {
        var options = new MqttClientUnsubscribeOptionsBuilder();
        foreach (var topic in topics) options.WithTopicFilter(topic);
        return _connection.UnsubscribeAsync(options.Build());
    }

    /// <summary>
    /// Disconnecting runs on a worker, so the destruction does not wait for the broker; the
    /// disposal follows even when disconnecting throws.
    /// </summary>
    protected override void OnDestroyed() => _ = Task.Run(async () =>
    {
        try { await _connection.DisconnectAsync(); }
        catch (Exception) { } // it was not connected
        _connection.Dispose();
    });
}
