/*
 * Turns passwords into scrypt hashes and checks them later. The stored text is "salt:key" in hex,
 * so isPassword can derive with the same salt.
 */
import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'

const derive = promisify<string, Buffer, number, Buffer>(scrypt)

/** A salted hash; the password can't be had back from it. */
export const hashPassword = async (password: string) => {
  const salt = randomBytes(16)
  const key = await derive(password, salt, 32)
  return `${salt.toString('hex')}:${key.toString('hex')}`
}

export const isPassword = async (password: string, hash: string) => {
  const [salt, key] = hash.split(':').map(part => Buffer.from(part, 'hex'))
  // timingSafeEqual throws on unequal lengths, so the stored key must be 32 bytes too.
  return timingSafeEqual(await derive(password, salt, 32), key)
}
