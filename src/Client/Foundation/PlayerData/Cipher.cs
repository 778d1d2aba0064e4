/*
 * Turns texts and whole numbers into Base64 ciphertext under a phrase and back, and makes MD5
 * checksums as hex. The phrase-based methods meet in Seal and Open, which both take key and vector
 * from Derive, so the same phrase opens what it sealed. Encrypt256 and Decrypt256 bypass that path
 * and pair only with each other. Cookie keeps its file in the form of Encrypt, so a changed
 * encoding, derivation or padding would make kept files unreadable.
 */
using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Vantor.Cipher;

/// <summary>Texts and numbers under a pass phrase: AES in CBC mode, key and vector derived from the phrase,
/// Base64 outside.</summary>
public static class AES
{
    /// <summary>
    /// Supplies only the defaults, CBC with PKCS7 padding. Key and vector are handed to each
    /// transform, so no phrase stays behind in this shared object.
    /// </summary>
    private static readonly Aes RijndaelCipher = Aes.Create();

    public static string Encrypt(string input, string key) => Seal(Encoding.Unicode.GetBytes(input), key);
    public static string Decrypt(string input, string key) => Encoding.Unicode.GetString(Open(input, key));

    public static string EncryptI64(long input, string key)
    {
        Span<byte> bytes = stackalloc byte[sizeof(long)];
        // The byte order is fixed here and in DecryptI64, so the text does not depend on the
        // machine.
        BinaryPrimitives.WriteInt64LittleEndian(bytes, input);
        return Seal(bytes, key);
    }

    /// <summary>
    /// Needs at least eight plain bytes: a text from EncryptI32 opens to four, and the read throws.
    /// </summary>
    public static long DecryptI64(string input, string key) => BinaryPrimitives.ReadInt64LittleEndian(Open(input, key));

    public static string EncryptI32(int input, string key)
    {
        Span<byte> bytes = stackalloc byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, input);
        return Seal(bytes, key);
    }

    public static int DecryptI32(string input, string key) => BinaryPrimitives.ReadInt32LittleEndian(Open(input, key));

    /// <summary>Another form: the phrase itself is the key, so it must measure 32 bytes.</summary>
    public static string Encrypt256(string input, string key)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(input), new byte[16]));
    }

    public static string Decrypt256(string input, string key)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(input), new byte[16]));
    }

    private static string Seal(ReadOnlySpan<byte> plain, string phrase)
    {
        var (key, vector) = Derive(phrase);
        using var encryptor = RijndaelCipher.CreateEncryptor(key, vector);
        // Padding fills the last block, or adds one when it is full: an int's 4 bytes become 16,
        // which are 24 Base64 characters.
        return Convert.ToBase64String(encryptor.TransformFinalBlock(plain.ToArray(), 0, plain.Length));
    }

    private static byte[] Open(string input, string phrase)
    {
        var (key, vector) = Derive(phrase);
        using var decryptor = RijndaelCipher.CreateDecryptor(key, vector);
        var cipher = Convert.FromBase64String(input);
        // A wrong phrase mostly shows here, as a CryptographicException about the padding.
        return decryptor.TransformFinalBlock(cipher, 0, cipher.Length);
    }

    /// <summary>One call for all 48 bytes: a second one would begin with bytes that the first has given already.</summary>
    private static (byte[] Key, byte[] Vector) Derive(string phrase)
    {
        using var derivation = new PasswordDeriveBytes(phrase, Encoding.ASCII.GetBytes(phrase), "SHA1", 100);
#pragma warning disable CA5373 // kept files have this form
        var bytes = derivation.GetBytes(48);
#pragma warning restore CA5373
        return (bytes[..32], bytes[32..]);
    }
}

/// <summary>Checksums. Not a protection: MD5 can be forged.</summary>
public static class MD5
{
#pragma warning disable CA5351
    public static string ComputeHash(byte[] bytes) => BytesToHex(System.Security.Cryptography.MD5.HashData(bytes));
#pragma warning restore CA5351

    /// <summary>
    /// A missing file gives false and null; one that exists but cannot be read still throws.
    /// </summary>
    public static bool TryComputeHash(string filepath, out string? hash)
    {
        hash = File.Exists(filepath) ? ComputeHash(File.ReadAllBytes(filepath)) : null;
        return hash != null;
    }

    public static string BytesToHex(byte[] bytes, bool upperCase = false) =>
        upperCase ? Convert.ToHexString(bytes) : Convert.ToHexStringLower(bytes);
}
